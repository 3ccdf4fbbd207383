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
        Ink[] colours = [Red, Yellow, Blue, Orange, Green];
        return new Figure()
            .Add(White.Glazed, Ball(0.95))
            .With(colours.Index(), (ball, segment) => ball.Paint(segment.Item.Glazed, Segment(segment.Index)))
            .Paint(White.Glazed, Core(0.22))
            .Show(42, 0, -20);
    }

    private static Shape Segment(int number) => RightOf(0).Within(LeftOf(0).Turn(0, 60)).Turn(0, 60 * number - 85);
}
