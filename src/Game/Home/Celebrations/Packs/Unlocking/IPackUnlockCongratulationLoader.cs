/*
 * Gives the pack bar's loader its own type, without new members.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public interface IPackUnlockCongratulationLoader : ICongratulationLoader;
