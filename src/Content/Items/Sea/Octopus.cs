/*
 * Repeats one curled arm about the upright axis and melts the ring of arms into the head.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A round purple head with eight short curled arms.</summary>
internal sealed class Octopus : Recipe
{
    /// <summary>
    /// Eight arms stand 45 degrees apart; starting at 22.5 puts a gap, not an arm, at the front.
    /// Rose below -0.68 misses the head, which ends at -0.4.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Purple.Glazed.Fade(0xB06CF5, 0.2, -0.6), Join(0.1,
            Egg(0.68, 0.7, 0.66).Move(0, 0.3),
            Tube((0, -0.2, 0.3, 0.2), (0, -0.55, 0.62, 0.18), (0, -0.56, 0.92, 0.15), (0, -0.32, 1.06, 0.11)).Around(8, 22.5)))
        .Paint(Rose, Below(-0.68))
        .Paint(White, Oval(0.26, 0.28, 0.19, 0.22).Mirror().InFront())
        .Paint(Pupil, Dot(0.23, 0.26, 0.11).Mirror().InFront())
        .Show(14)
        .Sized(1.13);
}
