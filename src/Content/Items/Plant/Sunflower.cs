/*
 * Builds a sunflower from one petal repeated as spokes and a flattened middle that carries a
 * darker dot.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A ring of pointed yellow petals round a wide brown middle.</summary>
internal sealed class Sunflower : Recipe
{
    /// <summary>
    /// Petals span 0.26 to 1.1 from the centre, so the middle's radius of 0.56 hides their inner
    /// ends.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Yellow.Fade(0xFFB514, 0.6, -1), Egg(0.2, 0.42, 0.15).Move(0, 0.68).Spokes(11))
        .Add(Brown.Matt, Egg(0.56, 0.56, 0.3))
        .Paint(Cocoa.Matt, Dot(0, 0, 0.33))
        .Show(-10);
}
