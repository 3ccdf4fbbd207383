/*
 * Builds a garlic bulb by repeating one clove, one streak and one root round the upright axis.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A pointed white bulb of cloves with violet streaks and a root tuft.</summary>
internal sealed class Garlic : Recipe
{
    /// <summary>
    /// Six cloves stand 60 degrees apart, so starting the streaks at 30 puts them in the creases
    /// between. Cloves must move outwards before they are repeated.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(0xE9D3F2, Join(0.2, Egg(0.42, 0.58, 0.46).Move(0, -0.2, 0.42).Around(6), Pill((0, 0.1, 0), (0.06, 1, 0), 0.36, 0.11)))
        .Paint(0xA45FDC, Egg(0.13, 0.72, 2).Move(0, -0.16).Around(6, 30))
        .Paint(0xE3CC9A, Above(0.92))
        .Add(Wood.Matt, Pill((0, -0.62, 0), (0, -0.9, 0.2), 0.14, 0.08).Around(4))
        .Show(8)
        .Sized(1.07);
}
