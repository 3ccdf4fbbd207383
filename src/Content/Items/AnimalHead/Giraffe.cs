/*
 * Builds the giraffe's head in one chain: the painted head comes first, then the ears and horns,
 * then the knobs.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A long yellow muzzle, two knobbed horns and brown patches.</summary>
internal sealed class Giraffe : Recipe
{
    /// <summary>
    /// Three of the five patch positions lie off the middle and are doubled by Mirror, so eight
    /// patches result. The pale muzzle is painted after them and covers any patch that reaches it.
    /// The knobs sit at 1.05, just over the horns' upper ends at 1.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Yellow, Join(0.2, Egg(0.56, 0.54, 0.5).Move(0, 0.2), Egg(0.52, 0.4, 0.46).Move(0, -0.55, 0.22)))
        .Paint(0xB5601F,
            Ball(0.2).At((0, 0.6, 0.36), (0.52, -0.05, 0.1), (0.3, 0.45, -0.38), (0, -0.02, -0.48), (0.38, -0.4, -0.16)).Mirror())
        .Paint(0xFFE2B0, Ball(0.56).Move(0, -0.72, 0.42))
        .Paint(Cocoa, Dot(0.18, -0.55, 0.07).Mirror().Within(Before(0.3)))
        .Eyes(0.27, 0.22, 0.11)
        .Add(Yellow, All(Egg(0.3, 0.16, 0.1).Lean(22).Move(0.74, 0.5), Pill((0.2, 0.6, 0), (0.27, 1, 0), 0.085)).Mirror())
        .Add(Brown, Ball(0.16).Move(0.28, 1.05).Mirror());
}
