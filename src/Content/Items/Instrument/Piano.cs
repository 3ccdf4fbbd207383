/*
 * Models a grand piano from one wing outline, used both for the body and for the gold line on its
 * lid.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A curved black wing on three legs, with white keys.</summary>
internal sealed class Piano : Recipe
{
    /// <summary>
    /// The wing is drawn upright and laid flat by the turn of -90, which takes Y to -Z: the front
    /// edge at -0.4 comes to Z = 0.4, where it meets the box for the keys. The stencil needs the
    /// same turn to match. The black keys rise to 0.1, above the white ones at 0.05, and their
    /// wider gap parts a group of two from one of three.
    /// </summary>
    public override Figure Sculpt()
    {
        (double, double)[] wing =
            [(-0.85, -0.4), (0.85, -0.4), .. Smooth((0.85, 0.05), (0.35, 0.35), (0.05, 0.9), (-0.5, 1.05), (-0.85, 0.65))];
        return new Figure()
            .Add(new Ink(0x353448).Satin, Join(0.02, Slab(0.25, 0.06, wing).Turn(-90), Box(0.85, 0.12, 0.25, 0.05).Move(0, -0.13, 0.58)))
            .Paint(Gold, Stencil(wing).Puff(-0.17).Shell(0.03).Turn(-90))
            .AddFacets(Bar((0, -0.02, 0.63), 0.76, 0.07, 0.23), White)
            .With([-0.56, -0.33, 0.02, 0.27, 0.52], (piano, x) => piano.AddFacets(Bar((x, 0.06, 0.53), 0.06, 0.04, 0.14), Pupil))
            .Add(Black, Pill((0, -0.2, 0), (0, -0.75, 0), 0.13, 0.09).At((0.68, 0, 0.42), (-0.68, 0, 0.42), (-0.4, 0, -0.75)))
            .Paint(Gold, Below(-0.68))
            .Show(36, -12);
    }
}
