/*
 * Melts head, tail and limbs into one skin, then adds the gills as a separate part with a crisp
 * crease.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A broad smiling pink head with feathery gills and a long tail.</summary>
internal sealed class Axolotl : Recipe
{
    /// <summary>
    /// Mirror wraps only the arms, so the tail can curl to one side. The mouth is the piece of a
    /// disc below 0.39, which leaves a smile from 0.25 to 0.39.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(0xFFA0C4, Join(0.12,
            Egg(0.66, 0.5, 0.45).Move(0, 0.5, 0.08),
            Tube((0, 0.1, 0, 0.36), (0.02, -0.4, 0, 0.3), (0.25, -0.85, 0, 0.18), (0.68, -1, 0, 0.08)),
            Pill((0.2, -0.05, 0), (0.56, -0.22, 0.1), 0.11).Mirror(),
            Pill((0.1, -0.42, 0), (-0.38, -0.68, 0.1), 0.11),
            Pill((0.1, -0.4, 0), (0.55, -0.55, 0.1), 0.1)))
        .Eyes(0.34, 0.52, 0.095)
        .Paint(Wine, Dot(0, 0.42, 0.17).Within(Below(0.39)).InFront())
        .Add(0xF0357F, All(Gill(-28), Gill(-62), Gill(-98)).Move(0.15, 0.5).Mirror());

    /// <summary>
    /// Moving before leaning swings the egg about the origin, so the gills fan out from one root.
    /// </summary>
    private static Shape Gill(double degrees) => Egg(0.13, 0.3, 0.12).Move(0, 0.68).Lean(degrees);
}
