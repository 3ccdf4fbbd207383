using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A thick half-moon slice with green rind and black seeds.</summary>
internal sealed class Watermelon : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Green, Disc(1.05, 0.28, 0.1).Keep(0.08, Below(0)))
        .Paint(0xE4F7C4, Dot(0, 0, 0.9))
        .Paint(0xFF5C85, Dot(0, 0, 0.8))
        .Paint(Pupil, Oval(0, 0.52, 0.065, 0.11).Spokes(9, 20).Within(Below(-0.12)))
        .Show(14, -10);
}
