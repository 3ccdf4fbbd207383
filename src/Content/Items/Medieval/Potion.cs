/*
 * Sculpts a flask as one joined glass body under three coats of paint, with the cork as a part of
 * its own.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A round blue flask with a long neck, a cork and a white star.</summary>
internal sealed class Potion : Recipe
{
    /// <summary>
    /// Later coats cover earlier ones: blue fills the flask up to y 0.12, the star lies on it, and
    /// the last coat brings the glass colour back below y -0.9.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xBFE6FF).Glazed, Join(0.1,
            Ball(0.74).Move(0, -0.35),
            Can(0.23, 0.35, 0.03).Move(0, 0.52),
            Can(0.34, 0.08, 0.07).Move(0, 0.82)))
        .Paint(Blue.Glazed.Fade(0x2A9BFA, -0.9, 0.1), Below(0.12))
        .Paint(White, Stencil(Star(5, 0.38, 0.17)).Move(0, -0.38))
        .Paint(new Ink(0xBFE6FF).Glazed, Below(-0.9))
        .Add(Wood.Matt, Lathe(0.05, (0.14, 0.8), (0.2, 1.12)))
        .Show(6, 0, -10)
        .Sized(1.07);
}
