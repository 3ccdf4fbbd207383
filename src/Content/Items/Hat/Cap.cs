/*
 * Models a cap from half an egg for the dome and a bent, cut can for the peak.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A round blue dome with a long curved peak and a button.</summary>
internal sealed class Cap : Recipe
{
    /// <summary>
    /// InFront keeps the star off the back, which a stencil would otherwise mark too. The peak is
    /// bent before it is moved into place: at its side edge, X = 0.66, it drops by 0.22 * 0.66 *
    /// 0.66, about 0.1. The button sits at 0.82, just over the dome's top at 0.8.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Blue, Egg(0.76, 0.8, 0.76).Keep(0.06, Above(0)))
        .Paint(White, Ball(0.5).Move(0, 0.25, 0.8))
        .Paint(Red, Stencil(Star(5, 0.2, 0.09)).Move(0, 0.34).InFront())
        .Paint(Navy.Matt, Core(0.62).Within(Below(0.05)))
        .Add(0x1F4FC0, Can(0.66, 0.07, 0.06).Stretch(1, 1, 1.15).Keep(0.05, Before(-0.25))
            .Bend(point => -0.22 * point.X * point.X).Move(0, 0.1, 0.68))
        .Add(Red, Egg(0.14, 0.1, 0.14).Move(0, 0.82))
        .Show(28, -38, -16)
        .Sized(1.07);
}
