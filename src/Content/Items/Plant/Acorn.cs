/*
 * Builds an acorn from nut, cap and stem; the scale pattern is painted straight after the cap
 * because Paint colours the part added last.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A smooth nut in a knobbly darker cap.</summary>
internal sealed class Acorn : Recipe
{
    /// <summary>
    /// The cap is cut before it is moved, so its rim ends at -0.12 + 0.22 = 0.1, well below the
    /// nut's top at 0.5.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xC0742E).Glazed.Fade(0x9A5222, -0.6, 0.3),
            Vase((0, -1.08), (0.16, -0.94), (0.52, -0.62), (0.68, -0.1), (0.62, 0.3), (0, 0.5)))
        .Add(new Ink(0x6A3719).Matt, Egg(0.84, 0.56, 0.84).Keep(0.14, Above(-0.12)).Move(0, 0.22))
        .Paint(Brown.Matt, point => (point.Jag(9) * 0.12f + FromWhole(point.Y * 2.4 - 0.1) * 0.5f - 0.125f) * 0.6f)
        .Add(Cocoa, Tube((0, 0.7, 0, 0.12), (0.04, 0.95, 0, 0.1), (0.2, 1.12, 0, 0.11)))
        .Show(8, 0, -15)
        .Sized(1.07);
}
