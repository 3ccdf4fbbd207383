/*
 * Shows the piggy bank's fill through the shared view, with resetting on append switched on.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationView : FillView<PigBankCongratulationPresentation>
{
    protected override void Validate() => CongratulationAnimation.ResetWhenAppend = true;
}
