/*
 * Gives race progress its own provision type, with everything inherited from the base.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationProvision : CongratulationProvisionBase;
