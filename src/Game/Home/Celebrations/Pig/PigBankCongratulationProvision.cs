/*
 * Gives the coin drop its own bar provision, without additions.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationProvision : BarProvision;
