/*
 * Builds the robot from the head down, painting the head before the body is added, and ends with
 * the antenna.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A square head and body, an antenna and yellow eyes.</summary>
internal sealed class Robot : Recipe
{
    /// <summary>
    /// Later paint covers earlier paint, so the navy face must come before the yellow eyes. The
    /// antenna's bar is centred in the head and reaches 0.5 + 0.6 = 1.1, inside the red ball, which
    /// starts at 1.0.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey.Satin, Box(0.56, 0.38, 0.4, 0.13).Move(0, 0.5))
        .Paint(Navy, Patch(0, 0.5, 0.43, 0.23, 0.08).InFront())
        .Paint(Yellow.Satin, Dot(0.21, 0.5, 0.135).Mirror().InFront())
        .Add(Grey.Satin, Box(0.47, 0.38, 0.36, 0.1).Move(0, -0.3))
        .Paint(Red, Dot(0, -0.28, 0.18))
        .Add(Slate, All(
            Pill((0.45, -0.08, 0), (0.8, -0.42, 0.1), 0.14, 0.17),
            Box(0.18, 0.22, 0.26, 0.08).Move(0.26, -0.82, 0.04)).Mirror())
        .AddFacets(Bar((0, 0.5, 0), 0.045, 0.6, 0.045), Slate)
        .Add(Red.Satin, Ball(0.15).Move(0, 1.15))
        .Show(8, -14);
}
