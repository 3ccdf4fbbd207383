/*
 * Gives the stars step's presenter a loader type of its own.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationLoader : ICongratulationLoader;
