/*
 * Sculpts a tower from two parts, a tapering wall and a wider crown that is hollowed and notched.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A round grey tower with battlements, a dark door and windows.</summary>
internal sealed class Tower : Recipe
{
    /// <summary>
    /// Slate colours the floor of the hollow. Its radius of 0.48 stays just inside the hollow's
    /// 0.5, so the battlements keep their grey.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey, Lathe(0.04, (0.64, -1), (0.52, 0.45)))
        .Paint(Cocoa, Patch(0, -0.85, 0.22, 0.42, 0.21).Within(Above(-0.97)))
        .Paint(Navy, Patch(0, 0.02, 0.1, 0.17, 0.08).Around(4))
        .Add(0xC3CBD8, Can(0.74, 0.32, 0.05).Move(0, 0.7)
            .Cut(0.04, All(Can(0.5, 0.3, 0.02).Move(0, 1), Patch(0, 1.05, 0.13, 0.28).Around(6, 30))))
        .Paint(Slate, Core(0.48))
        .Show(16);
}
