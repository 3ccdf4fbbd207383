/*
 * Builds the cupcake in one chain from a turned cup, a joined swirl of cream and a cherry.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>Swirled purple cream and a cherry in a ribbed teal cup.</summary>
internal sealed class Cupcake : Recipe
{
    /// <summary>
    /// The ribs start above -0.86, just over the cup's bottom at -0.88. The ball of 0.5 fills the
    /// middle of the lower ring, whose hole is 0.23 in radius.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Teal.Matt, Lathe(0.05, (0.48, -0.88), (0.72, -0.15)))
        .Paint(0x86E6D9, Sectors(9).Within(Above(-0.86)))
        .Add(Purple.Fade(0xBB84FA, 0, 0.9), Join(0.05,
            Ring(0.54, 0.31),
            Ring(0.33, 0.28).Move(0, 0.36),
            Egg(0.34, 0.26, 0.34).Move(0, 0.68),
            Ball(0.5).Move(0, 0.1)))
        .Add(Red.Glazed, Ball(0.24).Move(0, 1.05))
        .Show(14)
        .Sized(1.07);
}
