/*
 * Gives the level chest step its own type for its controller.
 */
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationInteractor : ICongratulationInteractor;
