/*
 * Builds the brick from a rounded box, a dark underside and rows of studs.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A thick brick with eight round studs.</summary>
internal sealed class BuildingBlock : Recipe
{
    /// <summary>
    /// Box sizes are half extents, so the wine paint at -0.36 meets the underside. Four studs in a
    /// row, doubled by BothFaces, give eight.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Satin, Box(1.05, 0.36, 0.56, 0.08))
        .Paint(Wine, Box(0.88, 0.1, 0.4, 0.03).Move(0, -0.36))
        .Add(new Ink(0xFF3F45).Satin, Can(0.17, 0.14, 0.04).Row(4, 0.5).Move(0, 0.4, 0.26).BothFaces())
        .Show(42, -18)
        .Sized(0.9);
}
