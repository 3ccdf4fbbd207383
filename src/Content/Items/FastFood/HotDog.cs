/*
 * Builds the hot dog in one chain of bun, sausage and painted mustard.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>An orange sausage, longer than its bun, under a mustard zigzag.</summary>
internal sealed class HotDog : Recipe
{
    /// <summary>
    /// The sausage reaches 1.25 to each side and the bun 0.91. Stretched by 1.6, it is also 0.43
    /// deep against 0.33, so it stands out of the bun in front and behind.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xF7BC66).Matt, Pill((-0.58, 0.3, 0), (0.58, 0.3, 0), 0.33).BothEnds())
        .Add(new Ink(0xF0601A).Glazed, Pill((-0.98, 0, 0), (0.98, 0, 0), 0.27).Stretch(1, 1, 1.6))
        .Paint(0xFFD814, Stroke(0.065, (-0.85, -0.06), (-0.6, 0.1), (-0.3, -0.1), (0, 0.1), (0.3, -0.1), (0.6, 0.1), (0.85, -0.06)))
        .Show(-15, 0, 25);
}
