/*
 * Models a cowboy hat as a bent brim and a dented crown that share one felt ink.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A dented brown crown and a brim rolled up at the sides.</summary>
internal sealed class CowboyHat : Recipe
{
    /// <summary>
    /// The brim rises with the cube of the distance to the side, so it stays nearly flat near the
    /// head: 0.36 * 0.5³ is about 0.05, but 0.36 * 1.08³ is about 0.45. Below(0) has no outer limit
    /// and colours the hat band, so it must follow the crown's Add and not the brim's.
    /// </summary>
    public override Figure Sculpt()
    {
        Ink felt = new(0xA8612B, 0.45f);
        return new Figure()
            .Add(felt, Can(1.08, 0.08, 0.07).Stretch(1, 1, 0.88).Bend(point => 0.36 * Math.Pow(Math.Abs(point.X), 3)).Move(0, -0.3))
            .Paint(Cocoa.Matt, Core(0.44))
            .Add(felt, Lathe(0.16, (0.38, -0.2), (0.3, 0.46)).Cut(0.14, Egg(0.17, 0.2, 0.8).Move(0, 0.7)).Keep(0, Above(-0.3)))
            .Paint(Cocoa, Below(0))
            .Paint(Gold, Stencil(Star(5, 0.2, 0.09)).Move(0, 0.02))
            .Show(22)
            .Sized(1.13);
    }
}
