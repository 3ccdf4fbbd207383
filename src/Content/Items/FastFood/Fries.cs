/*
 * Builds the carton as one cut and painted slab and then adds the sticks from a table.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>An open red carton with a sheaf of thick yellow sticks.</summary>
internal sealed class Fries : Recipe
{
    /// <summary>
    /// The front row has four sticks at positive z, and the back row three mostly taller ones. Lean
    /// has the opposite sign to X, which fans them outwards.
    /// </summary>
    public override Figure Sculpt()
    {
        (double X, double Z, double Top, double Lean)[] sticks =
        [
            (-0.3, 0.16, 0.72, 11), (-0.1, 0.18, 0.95, 4), (0.11, 0.16, 0.7, -3), (0.3, 0.17, 0.85, -11),
            (-0.24, -0.14, 1, 9), (0, -0.15, 1.15, -1), (0.24, -0.14, 1.05, -8),
        ];
        // Centre Top / 2 - 0.1 and half length Top / 2 + 0.1 make each stick run from -0.2 to Top
        // before it is turned. The cut dips to 0 at the middle, so the lower ends stay hidden.
        return new Figure()
            .Add(Red.Satin, Slab(0.38, 0.1, (-0.52, -0.95), (0.52, -0.95), (0.76, 0.25), (-0.76, 0.25)).Cut(0.05, Dot(0, 0.72, 0.72)))
            .Paint(White, Stencil(Star(5, 0.34, 0.16)).Move(0, -0.46))
            .With(sticks, (carton, stick) => carton.AddFacets(
                Bar((stick.X * 1.2, stick.Top / 2 - 0.1, stick.Z), 0.105, stick.Top / 2 + 0.1, 0.105).Turn(0, 8, stick.Lean),
                Yellow.Matt, new Ink(0xFFB814).Matt))
            .Show(12, -10);
    }
}
