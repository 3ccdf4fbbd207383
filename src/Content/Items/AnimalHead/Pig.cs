/*
 * Builds the pig's head in one chain, adding ears and snout to a pink egg and painting the
 * nostrils last.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A round pink head with a big snout and folded ears.</summary>
internal sealed class Pig : Recipe
{
    /// <summary>
    /// Bow shifts the ear by 0.3 times x squared: about 0.03 at x 0.3 but 0.31 at x 1.02, so mostly
    /// the outer part folds.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(0xFF8DB8, Egg(0.92, 0.8, 0.68))
        .Eyes(0.38, 0.22, 0.11)
        .Add(0xF2558F, Cushion(0.15, 0.15, Loop((0.3, 0.62), (0.66, 0.95), (1.02, 0.82), (0.82, 0.32)))
            .Bow(point => point.X * point.X * 0.3).Mirror())
        .Add(0xF2558F, Disc(0.3, 0.2, 0.1).Stretch(1.25, 1, 1).Move(0, -0.2, 0.66))
        .Paint(Wine, Oval(0.14, -0.2, 0.07, 0.12).Mirror());
}
