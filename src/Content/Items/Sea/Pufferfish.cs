using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A yellow ball covered in short cones, with a white belly.</summary>
internal sealed class Pufferfish : Recipe
{
    /// <summary>More than others keep, or its many spikes would leave none for the eyes.</summary>
    public override float RoughShare => 0.36f;

    public override Figure Sculpt()
    {
        var spike = Pill((0, 0.7, 0), (0, 1.06, 0), 0.19, 0.04);
        return new Figure()
            .Add(Yellow, Ball(0.82))
            .Paint(White, Below(-0.26))
            .Paint(White, Dot(0.33, 0.18, 0.22).Mirror().InFront())
            .Paint(Pupil, Dot(0.3, 0.17, 0.125).Mirror().InFront())
            .Add(0xF59E14, All(spike.Spokes(9), spike.Turn(-48).Spokes(5, 36), spike.Turn(42).Spokes(3)))
            .Add(0xFF6A3A, Hoop(0.1, 0.08).Move(0, -0.2, 0.8))
            .Add(Orange, Cushion(0.09, 0.15, Loop((0.7, 0), (1.15, 0.32), (1.15, -0.32))).Turn(0, 90))
            .Show(0, 14)
            .Sized(1.2);
    }
}
