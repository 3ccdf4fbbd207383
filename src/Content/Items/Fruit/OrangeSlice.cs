/*
 * Models a slice of orange as one disc, with the pith and segments painted on.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A thick round slice with its segments on both faces.</summary>
internal sealed class OrangeSlice : Recipe
{
    /// <summary>
    /// One segment is drawn and repeated seven times about the centre. Its tip at 0.71 grows by
    /// 0.04 to 0.75, which leaves a cream ring up to 0.84.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0xFF7A0F), Disc(1, 0.27, 0.14))
        .Paint(Cream, Dot(0, 0, 0.84))
        .Paint(Orange.Satin, Stencil((0, 0.2), (0.22, 0.66), (0, 0.71), (-0.22, 0.66)).Puff(0.04).Spokes(7))
        .Show(-12, 14)
        .Sized(0.9);

    /// <summary>
    /// This makes the template paths "Items/Orange" and "CloseUps/Orange", without "Slice".
    /// </summary>
    public override string Name => "Orange";
}
