/*
 * Gives the dialog step its own provision type, without additions.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public sealed class PigBankOpenCongratulationProvision : ProvisionBase;
