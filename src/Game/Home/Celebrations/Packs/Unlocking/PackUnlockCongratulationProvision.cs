/*
 * Gives the pack bar step its own provision type, without additions.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationProvision : CongratulationProvisionBase;
