/*
 * Models a microphone as a ball with a ring round it on a turned grip.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A silver ball on a dark tapered grip.</summary>
internal sealed class Microphone : Recipe
{
    /// <summary>
    /// The dark bands lie 0.28 above and below the ball's centre at 0.62. The silver ring is wider
    /// than the ball, 0.62 against 0.58, so it stands out. The grip ends at 0.15, inside the ball.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey.Glazed.Fade(Silver, 0.2, 1.1), Ball(0.58).Move(0, 0.62))
        .Paint(Slate, All(Stripe(0, 0.025).Around(8), Band(0.9, 0.025), Band(0.34, 0.025)))
        .Add(Silver, Can(0.62, 0.07, 0.05).Move(0, 0.6))
        .Add(new Ink(0x3A3950), Lathe(0.05, (0.15, -1.15), (0.28, 0.15)))
        .Paint(Red, Patch(0, -0.3, 0.08, 0.14, 0.05))
        .Show(8, 0, -25);
}
