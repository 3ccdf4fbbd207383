/*
 * Builds the bottle in one chain from a turned profile, a painted label and a cap.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A tall green bottle with a red cap and a cream label.</summary>
internal sealed class Bottle : Recipe
{
    /// <summary>
    /// Profile points are radius and height. The label spans -0.72 to -0.08, where the wall keeps
    /// its radius of 0.48, and the cap starts at 0.89 to cover the neck's end at 0.95.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x1FAE4E).Glazed,
            Lathe(0.05, [(0.4, -1.03), .. Smooth((0.48, -0.93), (0.48, -0.45), (0.48, 0), (0.4, 0.3), (0.19, 0.6), (0.16, 0.95))]))
        .Paint(Cream, Band(-0.4, 0.32))
        .Paint(Red, Dot(0, -0.4, 0.2))
        .Add(Red, Can(0.26, 0.13, 0.06).Move(0, 1.02))
        .Show(6, 0, -12);
}
