/*
 * Models a rolled piece with its filling as two nested cans, then colours the filling onto their
 * ends.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A short dark cylinder with white rice and a pink middle.</summary>
internal sealed class SushiRoll : Recipe
{
    /// <summary>
    /// The rice is narrower (0.76 against 0.88) but taller (0.6 against 0.52), so it stands out of
    /// the dark wrap at both ends. The box reaches 9 along Y, far past the roll, so pink shows at
    /// top and bottom. Lime comes after pink and wins where the two overlap.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x25332F), Can(0.88, 0.52, 0.1))
        .Add(White.Matt, Can(0.76, 0.6, 0.12))
        .Paint(0xFF6F7D, Box(0.3, 9, 0.3, 0.14).Move(-0.1, 0, 0.06))
        .Paint(Lime, Core(0.19).Move(0.3, 0, -0.2))
        .Show(48)
        .Sized(0.9);
}
