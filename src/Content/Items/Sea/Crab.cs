/*
 * Models the right claw, arm and legs once and mirrors them, with the eyes as a further mirrored
 * part.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A wide red shell with two raised claws and stalk eyes.</summary>
internal sealed class Crab : Recipe
{
    /// <summary>
    /// The notch is cut while the claw is still at the origin, so its corners are in the claw's own
    /// coordinates. The pupils stop at z 0.15, the middle of the eyeballs, and so stay on their
    /// front halves.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Glazed, Egg(0.76, 0.5, 0.42).Move(0, -0.25))
        .Paint(Cocoa, Dot(0, -0.22, 0.2).Within(Below(-0.26)).InFront())
        .Paint(0xFFC9A0, Behind(-0.3))
        .Add(0xFF4A34, All(
            Egg(0.32, 0.4, 0.24).Cut(0.03, Stencil((0, -0.02), (0.16, 0.5), (-0.2, 0.5))).Move(0.86, 0.5),
            Pill((0.6, -0.1, 0), (0.86, 0.2, 0), 0.12),
            Pill((0.6, -0.35, 0), (1.05, -0.48, 0), 0.11, 0.07),
            Pill((0.45, -0.55, 0), (0.78, -0.88, 0), 0.11, 0.07)).Mirror())
        .Add(White, Pill((0.22, 0.15, 0.12), (0.24, 0.4, 0.15), 0.09, 0.19).Mirror())
        .Paint(Pupil, Dot(0.23, 0.41, 0.095).Mirror().Within(Before(0.15)));
}
