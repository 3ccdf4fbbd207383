/*
 * Models a chef's hat from a ring of balls blended with a taller middle one, above a can.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A white top puffed like a cloud, on a straight band.</summary>
internal sealed class ChefHat : Recipe
{
    /// <summary>
    /// The folds are one stripe repeated nine times, and Above(-0.5) stops them short of the red
    /// band around -0.62. Below(-0.8) limits the slate to the underside, where it passes for the
    /// opening.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(White.Matt, Join(0.05, Ball(0.46).Move(0, 0.35, 0.5).Around(5), Ball(0.55).Move(0, 0.55)))
        .Add(White.Matt, Can(0.6, 0.46, 0.06).Move(0, -0.42))
        .Paint(0xCDD6E8, Stripe(0, 0.03).Around(9).Within(Above(-0.5)))
        .Paint(Red, Band(-0.62, 0.08))
        .Paint(Slate, Core(0.48).Within(Below(-0.8)))
        .Show(8)
        .Sized(1.07);
}
