/*
 * Paints every line of the ball in one coat over a plain sphere.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>An orange ball with thick black lines.</summary>
internal sealed class Basketball : Recipe
{
    /// <summary>
    /// Shell leaves only the rim of each disc; centred at 1.2 with radius 0.72, it crosses the
    /// middle at 0.48.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xFF7D14, 0.55f), Ball(0.95))
        .Paint(Black, All(Band(0, 0.05), Stripe(0, 0.05), Dot(1.2, 0, 0.72).Shell(0.048).Mirror()))
        .Show(18, 20, 15);
}
