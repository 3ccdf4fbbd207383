/*
 * Provides the pack bar step's provision through the shared base alone.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationProvider : CongratulationProvider<PackUnlockCongratulationProvision>;
