/*
 * Builds the whistle from a joined body with a slot cut into it, then its colours and the loop.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A yellow snail with a square mouthpiece and a red loop.</summary>
internal sealed class Whistle : Recipe
{
    /// <summary>
    /// The first cocoa box shares the slot's centre but is 0.03 larger on all sides, so the paint
    /// reaches the walls that the cut leaves. The second lies at the end of the mouthpiece, near X
    /// = -1.16.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Yellow.Satin, Join(0.05, Disc(0.62, 0.38, 0.12).Move(0.2, -0.15), Box(0.66, 0.17, 0.33, 0.07).Move(-0.5, 0.3))
            .Cut(0.02, Box(0.12, 0.14, 0.22, 0.02).Move(-0.15, 0.48)))
        .Paint(Cocoa, All(Box(0.15, 0.17, 0.25, 0.02).Move(-0.15, 0.48), Box(0.1, 0.07, 0.22, 0.02).Move(-1.15, 0.3)))
        .Paint(Orange, Dot(0.2, -0.15, 0.3))
        .Add(Red, Hoop(0.27, 0.1).Move(0.92, 0.3))
        .Show(22, 16);
}
