/*
 * Models a crown by hollowing a flared cone and trimming its top edge to a zigzag.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A gold ring of five points with red stones.</summary>
internal sealed class Crown : Recipe
{
    /// <summary>
    /// The inner cone is longer than the outer one at both ends, so the cut goes right through. The
    /// factor 0.7 flattens the trimming function without moving its edge. At the stones' height the
    /// wall lies between about 0.63 and 0.8, so leaving out the core of 0.72 keeps red off the
    /// inside. The gold balls sit at 0.3 + 0.28 = 0.58, the edge's height where Jag gives 1.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Gold, Lathe(0, (0.72, -0.55), (0.95, 0.7))
            .Cut(0.06, Lathe(0, (0.53, -0.7), (0.79, 0.8)))
            .Keep(0.06, point => (point.Y - 0.3f - 0.28f * point.Jag(5)) * 0.7f))
        .Paint(Red.Glazed, Stencil(Polygon(4, 0.2)).Move(0, -0.12).Within(Core(0.72).Not()).Around(5))
        .Add(Gold, Ball(0.14).Move(0, 0.58, 0.85).Around(5))
        .Add(Wine.Matt, Egg(0.68, 0.42, 0.68).Move(0, -0.12))
        .Show(20);
}
