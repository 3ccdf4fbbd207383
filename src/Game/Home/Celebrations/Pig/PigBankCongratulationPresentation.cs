/*
 * Uses the shared fill state for the piggy bank, without additions.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationPresentation : FillPresentation<PigBankCongratulationPresentation>;
