using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A short round blue body with broad white wings and a tail fin.</summary>
internal sealed class Aeroplane : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Blue.Glazed, Tube((-1, 0.12, 0, 0.13), (-0.35, 0.02, 0, 0.34), (0.35, 0, 0, 0.43), (0.72, -0.02, 0, 0.35)))
        .Paint(new Ink(0xB8E8FF).Glazed, Egg(0.26, 0.22, 0.3).Move(0.5, 0.34))
        .Add(White, All(Egg(0.36, 0.11, 1.2).Move(0.12, -0.05), Egg(0.19, 0.08, 0.52).Move(-0.9, 0.14)))
        .Paint(Red, Before(0.92).BothFaces())
        .Add(Red, Slab(0.08, 0.07, (-1.1, 0.15), (-1.18, 0.72), (-0.92, 0.72), (-0.58, 0.15)))
        .Add(Yellow, Join(0.04, Egg(0.07, 0.12, 0.45).Turn(30).Move(1.1, 0), Ball(0.14).Move(1.1, 0)))
        .Show(50, -10, 25);
}
