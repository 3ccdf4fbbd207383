/*
 * Gives the level chest's presenter a loader type of its own.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public interface ILevelOpenCongratulationLoader : ICongratulationLoader;
