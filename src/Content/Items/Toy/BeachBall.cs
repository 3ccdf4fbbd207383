/*
 * Builds a white ball and paints coloured wedges over it, then the caps at the poles.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A big ball of six coloured segments.</summary>
internal sealed class BeachBall : Recipe
{
    public override Figure Sculpt()
    {
        // Five colours fill wedges 0 to 4 of six; the last wedge keeps the white of the ball. A
        // sixth colour would cover it.
        Ink[] colours = [Red, Yellow, Blue, Orange, Green];
        return new Figure()
            .Add(White.Glazed, Ball(0.95))
            .With(colours.Index(), (ball, segment) => ball.Paint(segment.Item.Glazed, Wedge(segment.Index, 6).Turn(90, -150)))
            .Paint(Yellow.Glazed, Core(0.2))
            .Show(42, 0, -20);
    }
}
