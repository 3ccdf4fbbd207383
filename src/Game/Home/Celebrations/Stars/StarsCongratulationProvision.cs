/*
 * Gives the stars' provider and loader a common provision type.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationProvision : CongratulationProvisionBase;
