/*
 * Puts the slot machine on a canvas, sets its targets and then starts the spin, which needs the
 * targets beforehand.
 */
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>The slot machine as it spins to "--symbol N".</summary>
internal sealed class SlotMachinePreview : Preview
{
    protected override IEnumerable<string> Addresses => [SlotMachineView.Address];

    public override void Open(Studio studio)
    {
        studio.StartGame();
        studio.AddGround();
        var machine = new MagicSlot(Assets.Instantiate(studio.Address, studio.AddCanvas()));
        var symbol = studio.Options.Whole("symbol", 2);
        // All three reels get the same symbol, so "--symbol 4" gives 4, 4, 4.
        machine.SetNextTargets([symbol, symbol, symbol]);
        machine.PlaySlotSpinAnimation();
        studio.Seconds = 1.6f;
    }
}
