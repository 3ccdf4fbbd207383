/*
 * Builds a potted cactus from three parts: the pot, the joined body and arms, and the flower. Each
 * Paint follows the part it colours, so the soil must stay before the green body.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>Two arms and a pink flower, in a clay pot.</summary>
internal sealed class Cactus : Recipe
{
    /// <summary>
    /// The body starts at -0.5, below the soil line, and both arms start inside its radius of 0.36,
    /// so the join leaves no gap.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xE8743C).Matt, Join(0.03, Lathe(0.04, (0.38, -1.05), (0.5, -0.55)), Can(0.6, 0.12, 0.06).Move(0, -0.5)))
        .Paint(Cocoa.Matt, Core(0.48).Within(Above(-0.45)))
        .Add(Green, Join(0.08,
            Pill((0, -0.5, 0), (0, 0.65, 0), 0.36),
            Tube((0.2, -0.05, 0, 0.18), (0.64, 0.02, 0, 0.2), (0.72, 0.42, 0, 0.2)),
            Tube((-0.2, 0.15, 0, 0.17), (-0.62, 0.22, 0, 0.19), (-0.68, 0.6, 0, 0.18))))
        .Paint(0xC4F27A, Patch(0, 0, 0.035, 0.09, 0.01).At((0.1, 0.6, 0), (-0.14, 0.28, 0), (0.1, -0.05, 0)))
        .Add(Pink, Cushion(0.13, 0.15, Loop(Star(5, 0.36, 0.2))).Turn(-50).Move(0, 1, 0.1))
        .Show(10)
        .Sized(1.07);
}
