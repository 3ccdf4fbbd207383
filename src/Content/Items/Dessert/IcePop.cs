/*
 * Builds the ice pop in one chain around a bite shape that is used twice.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A rounded blue bar on a flat stick, with one bite missing.</summary>
internal sealed class IcePop : Recipe
{
    /// <summary>
    /// The bar spans -0.52 to 1.08 in height, so the bite takes its upper right corner.
    /// </summary>
    public override Figure Sculpt()
    {
        // The same shape cuts the bar and, grown by 0.05, paints the cut white, so moving the bite
        // keeps both together.
        var bite = Dot(0, 0, 0.23).At((0.3, 1.02, 0), (0.55, 0.76, 0));
        return new Figure()
            .Add(Blue.Glazed.Fade(0x3FB4FA, -0.3, 1), Box(0.56, 0.8, 0.26, 0.24).Move(0, 0.28).Cut(0.04, bite))
            .Paint(0xB8E8FF, All(Patch(0.2, 0.08, 0.06, 0.36, 0.05), Patch(-0.2, 0.22, 0.06, 0.5, 0.05)))
            .Paint(White, bite.Puff(0.05))
            .Add(new Ink(0xF0C583).Matt, Box(0.17, 0.4, 0.09, 0.08).Move(0, -0.8));
    }
}
