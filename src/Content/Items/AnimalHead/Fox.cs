/*
 * Builds the fox's head in one chain: skull, snout, cheeks and ears are joined into one orange
 * solid, then painted, and the nose is added last.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A pointed orange face with white cheeks and tall dark-tipped ears.</summary>
internal sealed class Fox : Recipe
{
    /// <summary>
    /// The white stencil starts at x -0.1, so its two mirrored halves overlap at the middle and
    /// leave no orange seam. Above(0.86) reaches only the ear tips, as the skull ends near 0.62.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xFF7A14), Join(0.16,
            Egg(0.76, 0.62, 0.56),
            Pill((0, -0.12, 0.3), (0, -0.38, 0.85), 0.32, 0.13),
            Pill((0.5, -0.1, 0), (1, -0.3, 0), 0.3, 0.06).Mirror(),
            Pill((0.42, 0.4, 0), (0.64, 1.12, 0), 0.32, 0.07).Stretch(1, 1, 0.7).Mirror()))
        .Paint(White, Stencil((-0.1, -0.62), (0.14, -0.3), (0.45, -0.08), (1.2, -0.1), (1.2, -1), (-0.1, -1)).Mirror())
        .Paint(Cream, Stencil((0.34, 0.54), (0.56, 0.84), (0.66, 0.44)).Mirror().InFront())
        .Paint(Black, Above(0.86))
        .Eyes(0.33, 0.12, 0.1)
        .Add(Pupil, Ball(0.14).Move(0, -0.38, 0.93));
}
