/*
 * Models a pear from one turned profile, with a stem and a leaf set into its narrow end.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>Lime green, with a narrow top, a round belly, a stem and a leaf.</summary>
internal sealed class Pear : Recipe
{
    /// <summary>
    /// The profile starts and ends at radius 0 to close the body. It is widest, 0.82, at height
    /// -0.38 and narrows to 0.32 at 0.8. The stem starts at 0.85, below the top at 0.96, so its
    /// root is hidden.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xBEDE2C).Fade(0x74BE2C, 0.2, -0.9),
            Vase((0, -0.9), (0.3, -0.92), (0.64, -0.76), (0.82, -0.38), (0.7, 0.04), (0.42, 0.45), (0.32, 0.8), (0, 0.96)))
        .Paint(Cocoa, Ball(0.1).Move(0, -0.9))
        .Add(Brown, Tube((0, 0.85, 0, 0.08), (0.03, 1.1, 0, 0.08), (0.14, 1.3, 0, 0.1)))
        .Add(Green, Leaf(0.75, 0.25).Turn(-20, 0, 68).Move(0.02, 1, 0.06))
        .Sized(1.07);
}
