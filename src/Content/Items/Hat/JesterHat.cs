/*
 * Models a jester's hat from three bent tubes on a band, with a ball at the end of each tube.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>Three drooping horns in three colours, with gold bells.</summary>
internal sealed class JesterHat : Recipe
{
    /// <summary>
    /// One horn serves for both sides, the second turned half round, so a change to it keeps them
    /// alike. The bells are placed by hand near the tube ends: the horn ends at (1.08, 0.08) and
    /// its bell hangs at (1.1, -0.08). Whoever moves an end must move its bell too.
    /// </summary>
    public override Figure Sculpt()
    {
        var horn = Tube((0.22, -0.42, 0, 0.38), (0.48, 0.12, 0, 0.28), (0.85, 0.34, 0, 0.17), (1.08, 0.08, 0, 0.08));
        return new Figure()
            .Add(Red, horn)
            .Add(Blue, horn.Turn(0, 180))
            .Add(Green, Tube((0, -0.38, 0, 0.44), (0, 0.25, 0, 0.3), (0, 0.72, 0.08, 0.17), (0, 0.9, 0.32, 0.08)))
            .Add(Yellow, Can(0.66, 0.17, 0.1).Stretch(1, 1, 0.82).Move(0, -0.68))
            .Paint(Purple.Matt, Core(0.42))
            .Add(Gold, Ball(0.17).At((1.1, -0.08, 0), (-1.1, -0.08, 0), (0, 0.9, 0.44)))
            .Show(8)
            .Sized(1.07);
    }
}
