/*
 * Models an opened coconut by hollowing a ball, and puts a striped straw into it.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A rough nut, opened at the top, with a striped straw.</summary>
internal sealed class Coconut : Recipe
{
    /// <summary>
    /// The cutting ball reaches down to 0.6 - 0.58 = 0.02, and the straw starts at 0, just under
    /// that floor. White covers the hollow and part of the rim. The stripe function is negative,
    /// and so paints, where FromWhole gives less than 0.25. It has no limits of its own, so it must
    /// come right after the straw's Add.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Brown.Matt, Ball(0.9).Keep(0.06, Below(0.48)).Cut(0.05, Ball(0.58).Move(0, 0.6)))
        .Paint(Cocoa.Matt, All(Oval(0, -0.12, 0.04, 0.24).Around(9), Dot(0, 0.22, 0.11).Spokes(3).Turn(90).Within(Below(0))))
        .Paint(White, Core(0.68).Within(Above(-0.1)))
        .Add(White, Wire(0.1, (0, 0, 0), (0.32, 1, -0.1), (0.8, 1.15, -0.1)))
        .Paint(Red, point => FromWhole((point.X + point.Y) * 2.2) * 0.3f - 0.075f)
        .Show(28)
        .Sized(1.07);
}
