/*
 * Models a drum as a can with two rims, and lays a pair of sticks across the top.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A short purple drum with a yellow zigzag and two crossed sticks.</summary>
internal sealed class Drum : Recipe
{
    /// <summary>
    /// The sticks get slightly different heights, because they would otherwise run through each
    /// other in the same plane: 45 gives 0.62 + 0.0135 and -45 gives 0.62 - 0.0135. White comes
    /// after the rims, whose flat tops serve as the drum skins.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Purple, Can(0.85, 0.5, 0.05))
        .Paint(Yellow, Zigzag(6, 0, 0.3, 0.1))
        .Add(Yellow, Can(0.93, 0.11, 0.08).Move(0, 0.45).BothEnds())
        .Paint(White.Matt, Core(0.76))
        .With([45, -45], (drum, turn) => drum.AddFacets(Bar((0, 0.62 + turn * 0.0003, 0), 0.055, 0.055, 0.72).Turn(0, turn), Brown))
        .Add(Red, Ball(0.14).Move(0.5, 0.68, -0.5).Mirror())
        .Show(34)
        .Sized(0.95);
}
