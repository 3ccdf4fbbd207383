/*
 * Models a bunch of grapes as balls blended into one body, with a stem and a leaf on top.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A hanging heap of big berries under a green stem.</summary>
internal sealed class Grapes : Recipe
{
    /// <summary>
    /// The ring of five lies 0.52 from the axis with balls of 0.4, which leaves a hole in the
    /// middle that the last ball fills. The ring of three is turned by 60 degrees, so that no berry
    /// hangs straight below the front one. The stem starts inside the top of the heap.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Purple.Glazed.Fade(0x6F2BC4, 0.5, -1), Join(0.02,
            Ball(0.4).Move(0, 0.34, 0.52).Around(5),
            Ball(0.39).Move(0, -0.22, 0.34).Around(3, 60),
            Ball(0.38).Move(0, -0.7),
            Ball(0.42).Move(0, 0.35)))
        .Add(Green, Tube((0, 0.6, 0, 0.11), (0.02, 0.9, 0, 0.1), (0.2, 1.08, 0, 0.12)))
        .Add(Green, Leaf(0.8, 0.3).Turn(10, 0, 72).Move(0, 0.8, 0.15))
        .Show(8)
        .Sized(1.13);
}
