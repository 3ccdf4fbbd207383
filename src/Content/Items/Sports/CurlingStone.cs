/*
 * Paints a rounded cylinder by height and by radius, then sets a tube on it as the handle.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A squat round stone with a red arched handle.</summary>
internal sealed class CurlingStone : Recipe
{
    /// <summary>
    /// The flat top reaches out to 0.95 - 0.34 = 0.61, so the red disc of 0.56 ends before the
    /// rounding. The handle starts at 0.3, sunk below the top at 0.38.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey.Glazed, Can(0.95, 0.38, 0.34))
        .Paint(Slate, Band(0, 0.1))
        .Paint(Red, Core(0.56))
        .Add(Red, Tube((-0.4, 0.3, 0, 0.16), (-0.38, 0.68, 0, 0.15), (-0.1, 0.8, 0, 0.15), (0.5, 0.8, 0, 0.15)))
        .Show(26, -12);
}
