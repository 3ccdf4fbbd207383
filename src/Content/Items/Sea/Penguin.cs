/*
 * Melts an egg and a ball into body and head, paints the markings, then adds wings, beak and feet
 * as separate parts.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>Upright and blue, with a white belly, an orange beak and orange feet.</summary>
internal sealed class Penguin : Recipe
{
    /// <summary>
    /// The navy triangle is limited to the back, as a stencil alone would also mark the belly.
    /// Leaning the right wing anticlockwise swings its lower tip outwards, and Mirror flares the
    /// left one to match.
    /// </summary>
    public override Figure Sculpt()
    {
        // Body and wings share this ink, so they change colour together.
        Ink coat = 0x2558D0;
        return new Figure()
            .Add(coat, Join(0.18, Egg(0.68, 0.78, 0.58).Move(0, -0.25), Ball(0.54).Move(0, 0.5)))
            .Paint(White, Join(0.1, Oval(0, -0.35, 0.46, 0.55), Oval(0.18, 0.48, 0.21, 0.24).Mirror()).InFront())
            .Paint(Navy, Stencil((-0.3, -0.5), (0.3, -0.5), (0, -1.1)).Within(Behind(0)))
            .Eyes(0.19, 0.54, 0.085)
            .Add(coat, Egg(0.14, 0.46, 0.26).Lean(26).Move(0.72, -0.2, 0.05).Mirror())
            .Add(Orange, All(Egg(0.17, 0.11, 0.22).Move(0, 0.32, 0.54), Egg(0.26, 0.12, 0.3).Move(0.28, -0.96, 0.2).Mirror()));
    }
}
