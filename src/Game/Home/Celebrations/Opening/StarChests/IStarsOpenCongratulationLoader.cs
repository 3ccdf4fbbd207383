/*
 * Gives the star chest's presenter a loader type of its own.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

public interface IStarsOpenCongratulationLoader : ICongratulationLoader;
