/*
 * Builds the slice of cake in one chain, painting the layers on the wedge before cream and berry
 * are added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A tall white wedge with two pink layers and a berry on top.</summary>
internal sealed class CakeSlice : Recipe
{
    /// <summary>
    /// Turning the slab lays its outline flat, and its 0.56 becomes half the height. LeftOf(0.66)
    /// ends the pink before the broad outer end.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(White, Slab(0.56, 0.1, (-1.15, 0), (0.75, -0.62), (0.9, 0), (0.75, 0.62)).Turn(90))
        .Paint(Pink, All(Band(0.18, 0.1), Band(-0.2, 0.1)).Within(LeftOf(0.66)))
        .Paint(Bread, Below(-0.44))
        .Add(Cream, Egg(0.36, 0.17, 0.36).Move(0.32, 0.58))
        .Add(Red.Glazed, Ball(0.27).Move(0.32, 0.86))
        .Show(26, 8);
}
