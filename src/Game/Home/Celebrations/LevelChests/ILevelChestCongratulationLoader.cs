/*
 * Gives the level chest presenter its own loader type to request.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationLoader : ICongratulationLoader;
