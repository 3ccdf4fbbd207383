/*
 * Models a trumpet by blending a turned bell with a flat loop of tube, then adding valves and a
 * mouthpiece.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A loop of gold tube with a wide bell and three valves.</summary>
internal sealed class Trumpet : Recipe
{
    /// <summary>
    /// The bell is shaped and hollowed upright, then leaned so that its mouth points along X. The
    /// hollow reaches back to 1.42 - 0.52 = 0.9, and the darker ball to 1.46 - 0.58 = 0.88, so the
    /// paint covers the whole hollow. The loop is a flat drawing without depth until Keep limits
    /// it.
    /// </summary>
    public override Figure Sculpt()
    {
        var bell = Lathe(0.03, Smooth((0.1, -1.05), (0.1, -0.4), (0.12, 0.2), (0.2, 0.68), (0.38, 0.98), (0.58, 1.1)))
            .Cut(0.05, Ball(0.52).Move(0, 1.42));
        return new Figure()
            .Add(Gold, Join(0.04, bell.Lean(-90), Stroke(0.24, (-0.5, -0.26), (0.2, -0.26)).Shell(0.09).Keep(0.1, Band(0, 0.11).Turn(90))))
            .Paint(0xB86A0C, Ball(0.58).Move(1.46, 0))
            .Add(Silver, Can(0.085, 0.4, 0.04).Row(3, 0.27).Move(-0.16, 0.06))
            .Add(Silver, Pill((-1, 0, 0), (-1.16, 0, 0), 0.09, 0.18))
            .Show(0, -24, 22)
            .Sized(1.07);
    }
}
