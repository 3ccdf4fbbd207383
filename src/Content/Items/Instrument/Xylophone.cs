/*
 * Models a xylophone by adding one box for each colour over a mirrored pair of rails.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>Coloured bars, from long to short, on two rails.</summary>
internal sealed class Xylophone : Recipe
{
    /// <summary>
    /// A bar's index sets both its place and its length: bar 0 lies at -0.82 with half length 0.8,
    /// bar 4 at 0.82 with 0.44. A sixth colour would run past the rails, which end at 1.05.
    /// </summary>
    public override Figure Sculpt()
    {
        Ink[] colours = [Red, Orange, Yellow, Green, Blue];
        return new Figure()
            .Add(Cream, Pill((-1.05, 0.45, 0), (1.05, 0.2, 0), 0.11).BothEnds())
            .With(colours.Index(), (toy, bar) =>
                toy.Add(bar.Item, Box(0.175, 0.8 - 0.09 * bar.Index, 0.2, 0.08).Move(0.41 * bar.Index - 0.82, 0)))
            .Show(-14, 10)
            .Sized(0.9);
    }
}
