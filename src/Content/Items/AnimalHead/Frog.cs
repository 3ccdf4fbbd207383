/*
 * Builds the frog's head in one chain of a joined solid and paint laid over it.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A flat green head with bulging eyes on top and a wide smile.</summary>
internal sealed class Frog : Recipe
{
    /// <summary>
    /// The smile is what is left of one oval when a higher one is taken away. On the middle line
    /// the first reaches down to -0.34 and the second to -0.12, so the mouth is 0.22 high there.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x45BE3A).Glazed, Join(0.1, Egg(1.05, 0.62, 0.72), Ball(0.36).Move(0.5, 0.55, 0.12).Mirror()))
        .Paint(0xCDEE86, Below(-0.42))
        .Paint(White, Dot(0.5, 0.6, 0.25).Mirror().Within(Before(0.15)))
        .Paint(0x1F8540, Dot(0, 0, 0.15).At((0, 0.2, 0), (0.45, -0.05, 0)).Mirror().Within(Behind(0)))
        .Eyes(0.48, 0.6, 0.125)
        .Paint(Wine, Oval(0, 0.02, 0.66, 0.36).Within(Oval(0, 0.2, 0.9, 0.32).Not()).InFront())
        .Sized(1.07);
}
