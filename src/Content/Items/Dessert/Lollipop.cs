using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A flat spiral of all colours on a white stick.</summary>
internal sealed class Lollipop : Recipe
{
    public override Figure Sculpt()
    {
        Ink[] colours = [Yellow, Green, Blue, Purple, Red];
        return new Figure()
            .Add(Orange.Glazed, Egg(0.78, 0.78, 0.3).Move(0, 0.4))
            .With(colours.Index(), (sweet, arm) => sweet.Paint(arm.Item.Glazed, Arm(arm.Index).Move(0, 0.4)))
            .Paint(White, Dot(0, 0.4, 0.13))
            .Add(White, Pill((0, -0.3, 0), (0, -1.2, 0), 0.11));
    }

    private static Shape Arm(int number) => point =>
    {
        var radius = point.AsVector2().Length();
        return (FromWhole(MathF.Atan2(point.Y, point.X) / MathF.Tau + radius * 0.45 - number / 6.0) - 1 / 12f) * radius * 3;
    };
}
