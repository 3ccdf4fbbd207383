using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A hanging heap of big berries under a green stem.</summary>
internal sealed class Grapes : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Purple.Glazed.Fade(0x6F2BC4, 0.5, -1), Join(0.03,
            Ball(0.36).Move(0, 0.38, 0.48).Around(5), Ball(0.35).Move(0, -0.17, 0.35).Around(4, 40), Ball(0.34).Move(0, -0.72), Ball(0.4).Move(0, 0.45)))
        .Add(Green, Tube((0, 0.6, 0, 0.1), (0.02, 0.95, 0, 0.09), (0.2, 1.18, 0, 0.11)))
        .Add(Green, Leaf(0.8, 0.3).Turn(10, 0, 68).Move(0, 0.85, 0.15))
        .Show(8);
}
