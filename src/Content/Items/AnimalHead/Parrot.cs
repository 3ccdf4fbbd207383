/*
 * Builds the parrot's head in one chain and fans its crest from three copies of one feather.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A red head with a blue and yellow crest and a hooked beak.</summary>
internal sealed class Parrot : Recipe
{
    /// <summary>
    /// Green below -0.7 lies within yellow below -0.5, so it must be painted second to show.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red, Join(0.2, Ball(0.68), Egg(0.56, 0.42, 0.52).Move(-0.15, -0.55)))
        .Paint(Yellow, Below(-0.5))
        .Paint(Green, Below(-0.7))
        .Paint(White, Oval(0.18, 0.12, 0.28, 0.3))
        .SideEyes(0.2, 0.14, 0.125)
        .Add(Gold, Tube((0.5, 0.08, 0, 0.33), (0.88, 0, 0, 0.26), (1.04, -0.28, 0, 0.15), (0.96, -0.55, 0, 0.05)))
        .Add(Black, Egg(0.24, 0.16, 0.2).Move(0.6, -0.35))
        .Add(Blue, All(Feather(-5), Feather(65)))
        .Add(Yellow, Feather(30))
        .Show(0, -14)
        .Sized(1.07);

    /// <summary>
    /// Moving the feather up before leaning it swings it about the origin, so the feathers at -5,
    /// 30 and 65 degrees spread from a common root.
    /// </summary>
    private static Shape Feather(double degrees) => Egg(0.19, 0.42, 0.17).Move(0, 0.85).Lean(degrees);
}
