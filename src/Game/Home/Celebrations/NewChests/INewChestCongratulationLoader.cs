/*
 * Gives the new chest presenter its own loader type to request.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public interface INewChestCongratulationLoader : ICongratulationLoader;
