/*
 * Builds an aubergine whose cap is cut from a thickened copy of the fruit itself, so it follows
 * the same curve.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A glossy purple club with a green cap and stem.</summary>
internal sealed class Aubergine : Recipe
{
    public override Figure Sculpt()
    {
        // The top ball's x of 0.2 is the shift the cap undoes while its jagged edge is cut, then
        // restores.
        var fruit = Tube((-0.28, -0.6, 0, 0.58), (0.05, -0.05, 0, 0.48), (0.2, 0.58, 0, 0.35));
        return new Figure()
            .Add(new Ink(0x7430C8).Glazed, fruit)
            .Add(Green, fruit.Move(-0.2, 0).Puff(0.07).Keep(0.05, point => (0.52f - 0.17f * point.Jag(5) - point.Y) * 0.7f).Move(0.2, 0))
            .Add(Green, Tube((0.22, 0.9, 0, 0.13), (0.26, 1.12, 0, 0.1), (0.42, 1.28, 0, 0.11)))
            .Show(0, 0, -15);
    }
}
