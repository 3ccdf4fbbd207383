/*
 * Builds the panda's head in one chain, with the face painted before the black ears and the nose
 * are added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A wide white head with black ears and eye patches.</summary>
internal sealed class Panda : Recipe
{
    /// <summary>
    /// The eye patch leans while still at the origin and is moved afterwards, so it tilts about its
    /// own centre. The white dot falls inside the patch and has to be painted after it.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(White, Join(0.1, Egg(0.95, 0.8, 0.66), Egg(0.34, 0.26, 0.3).Move(0, -0.25, 0.5)))
        .Paint(Black.Matt, Oval(0, 0, 0.22, 0.3).Lean(28).Move(0.4, 0.08).Mirror().InFront())
        .Paint(White, Dot(0.36, 0.14, 0.085).Mirror().InFront())
        .Paint(Rose, Dot(0.6, -0.34, 0.12).Mirror().InFront())
        .Add(Black.Matt, Egg(0.33, 0.33, 0.22).Move(0.68, 0.66, -0.05).Mirror())
        .Add(Pupil, Egg(0.16, 0.11, 0.1).Move(0, -0.16, 0.77));
}
