/*
 * Gives the pack opening's presenter a loader type of its own.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackOpenCongratulationLoader : ICongratulationLoader;
