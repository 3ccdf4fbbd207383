/*
 * Builds the cat's head in one chain: a joined head and ears, paint laid over it from coat to
 * eyes, and last the nose as a solid of its own.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A black head with two sharp ears, green eyes and a white muzzle.</summary>
internal sealed class Cat : Recipe
{
    /// <summary>
    /// Later paint covers earlier paint, so the pupil, 0.08 wide and nearly centred in the 0.21
    /// wide green oval, has to come after it. Ears, eyes and whiskers are placed at positive x, and
    /// Mirror supplies the other side.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x363548), Join(0.08,
            Egg(0.95, 0.76, 0.64),
            Pill((0.5, 0.42, 0), (0.72, 0.98, 0), 0.34, 0.07).Stretch(1, 1, 0.7).Mirror()))
        .Paint(Pink, Stencil((0.45, 0.64), (0.69, 0.93), (0.73, 0.54)).Mirror())
        .Paint(Slate, Patch(0, 0.1, 0.5, 0.05).At((0, 0, 0), (0, -0.26, 0)).Within(Behind(0)))
        .Paint(White, All(Oval(0.15, -0.32, 0.24, 0.2), Stroke(0.028, (0.8, -0.1), (0.5, -0.24), (0.76, -0.36))).Mirror().InFront())
        .Paint(new Ink(0x7BE04A).Glazed, Oval(0.38, 0.12, 0.21, 0.22).Mirror().InFront())
        .Paint(Pupil, Oval(0.37, 0.12, 0.08, 0.17).Mirror().InFront())
        .Add(Pink, Egg(0.13, 0.09, 0.09).Move(0, -0.15, 0.62));
}
