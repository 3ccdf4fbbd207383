/*
 * Builds the car from a joined body and cabin, paints glass, stripe and lamps on it, and adds the
 * wheels last.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A small blue saloon with a white stripe.</summary>
internal sealed class Car : Recipe
{
    /// <summary>
    /// The patches make the side windows. The pale box is longer than the cabin but narrower, so it
    /// colours the glass at front and back.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Blue.Satin, Join(0.12, Box(1.05, 0.32, 0.54, 0.22).Move(0, -0.12), Box(0.6, 0.38, 0.46, 0.22).Move(-0.1, 0.34)))
        .Paint(0xCDEFFF, All(Patch(0, 0.4, 0.19, 0.16, 0.06).Row(2, 0.48).Move(-0.1, 0), Box(1, 0.15, 0.3, 0.06).Move(0, 0.4)))
        .Paint(White, Band(-0.2, 0.06))
        .Paint(Yellow.Satin, Ball(0.15).Move(1.02, 0.02, 0.3).BothFaces())
        .Wheels(White, 0.31, -0.42, 0.46, -0.58, 0.58)
        .Show(16, -22);
}
