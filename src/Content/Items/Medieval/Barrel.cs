/*
 * Models a barrel from one smoothed profile, with a shallow recess cut into both ends.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>Bulging brown staves between two light hoops.</summary>
internal sealed class Barrel : Recipe
{
    /// <summary>
    /// The staves end at 0.88 and the cutting can begins at 0.92 - 0.1 = 0.82, so the recess is
    /// 0.06 deep. Wood is painted after the dark stripes and slightly wider than the recess, 0.52
    /// against 0.5, so that no stripe crosses the lids.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xA55E2A, 0.5f), Lathe(0.03, Smooth((0.6, -0.88), (0.76, -0.45), (0.82, 0), (0.76, 0.45), (0.6, 0.88)))
            .Cut(0.03, Can(0.5, 0.1, 0.02).Move(0, 0.92).BothEnds()))
        .Paint(Cocoa.Matt, Stripe(0, 0.028).Around(9))
        .Paint(Wood.Matt, Core(0.52))
        .Paint(Silver, Band(0.5, 0.1).BothEnds())
        .Show(22)
        .Sized(0.95);
}
