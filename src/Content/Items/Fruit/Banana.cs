/*
 * Models a banana as one tube of changing thickness, coloured at its two ends.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A thick smiling crescent with brown tips.</summary>
internal sealed class Banana : Recipe
{
    /// <summary>
    /// Each tube point is a position and a radius: the radius swells from 0.14 to 0.41 and shrinks
    /// again to 0.12. The brown balls are centred slightly beyond the end points, so they colour
    /// just the tips. Move them along when the curve changes.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Yellow.Fade(Lime, (0.7, 0.55, 0), (1.05, 0.95, 0)),
            Tube((-1.1, 0.35, 0, 0.14), (-0.85, -0.05, 0, 0.3), (-0.3, -0.42, 0, 0.41), (0.35, -0.35, 0, 0.4),
                (0.82, 0.15, 0, 0.27), (0.98, 0.6, 0, 0.13), (1.02, 0.9, 0, 0.12)))
        .Paint(Brown, Ball(0.24).At((-1.2, 0.45, 0), (1.05, 1.08, 0)));
}
