/*
 * Models a maraca as an egg on a tube, with its pattern painted in bands.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A red egg with a yellow zigzag on a short handle.</summary>
internal sealed class Maraca : Recipe
{
    /// <summary>
    /// The pattern is centred on the egg's height of 0.42: the zigzag lies there and the green
    /// bands 0.46 above and below. They must move together. The handle starts inside the egg.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Glazed, Egg(0.64, 0.74, 0.64).Move(0, 0.42))
        .Paint(Yellow, Zigzag(6, 0.42, 0.13, 0.11))
        .Paint(Green, All(Band(0.88, 0.05), Band(-0.04, 0.05)))
        .Add(Wood, Tube((0, -0.2, 0, 0.19), (0, -0.6, 0, 0.12), (0, -1.1, 0, 0.18)))
        .Show(0, 0, -25);
}
