/*
 * Builds the bear as two joined furry parts, painting the head before the body is added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A seated bear with round ears and a cream belly.</summary>
internal sealed class TeddyBear : Recipe
{
    /// <summary>
    /// The scarf's band covers heights -0.1 to 0.1, and the arms reach up to about 0.07.
    /// Within(Core(0.42)) holds the red near the axis, so that it does not run out along them.
    /// </summary>
    public override Figure Sculpt()
    {
        // Head and body share this ink, so a change of fur shows on both.
        Ink fur = new(0xA85F2C, 0.4f);
        return new Figure()
            .Add(fur, Join(0.06, Egg(0.62, 0.52, 0.5).Move(0, 0.48), Egg(0.22, 0.22, 0.14).Move(0.48, 0.9).Mirror()))
            .Paint(Bread, Dot(0.51, 0.93, 0.11).Mirror().InFront())
            .Paint(Cream.Matt, Oval(0, 0.3, 0.25, 0.2).InFront())
            .Paint(Pupil, All(Oval(0, 0.37, 0.1, 0.07), Dot(0.25, 0.58, 0.085).Mirror()).InFront())
            .Add(fur, Join(0.06, Egg(0.54, 0.56, 0.46).Move(0, -0.42),
                Pill((0.4, -0.12, 0), (0.78, -0.25, 0.2), 0.19).Mirror(), Pill((0.3, -0.72, 0.1), (0.58, -0.8, 0.5), 0.24).Mirror()))
            .Paint(Cream.Matt, All(Oval(0, -0.42, 0.29, 0.33).InFront(), Ball(0.17).Move(0.64, -0.78, 0.73).Mirror()))
            .Paint(Red, Band(0, 0.1).Within(Core(0.42)));
    }
}
