/*
 * Models an apple from one turned profile, with a stem and a leaf set into its top.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>Plump and red, with a dipped top, a brown stem and one leaf.</summary>
internal sealed class Apple : Recipe
{
    /// <summary>
    /// The profile runs from the bottom to the top as pairs of radius and height, and starts and
    /// ends at radius 0 so that the body is closed. It peaks at 0.74 and falls back to 0.45 in the
    /// middle, which makes the dip. The stem starts at 0.4, just under the skin there, so no gap
    /// shows.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Glazed.Fade(0xFF7A32, (-0.1, 0.3, 0), (0.6, 1.1, 0)),
            Vase((0, -0.72), (0.22, -0.82), (0.6, -0.68), (0.89, -0.2), (0.95, 0.22), (0.75, 0.62), (0.4, 0.74), (0.16, 0.62), (0, 0.45)))
        .Paint(Cocoa, Ball(0.12).Move(0, -0.72))
        .Add(Brown, Tube((0, 0.4, 0, 0.08), (0.02, 0.8, 0, 0.08), (0.14, 1.1, 0, 0.1)))
        .Add(Green, Leaf(0.85, 0.28, 0.1).Turn(-15, 0, -65).Move(0.06, 0.84, 0.1))
        .Show(14)
        .Sized(1.07);
}
