/*
 * Lays the body along the x axis as a tapered tube, so its two flanks face front and back.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A grey torpedo with a tall back fin, a white belly and teeth.</summary>
internal sealed class Shark : Recipe
{
    /// <summary>
    /// Row centres three teeth on the origin at -0.18, 0 and 0.18, and Move then takes them to
    /// 0.56, 0.74 and 0.92. Each is 0.18 wide, so neighbours just touch. The side fins are copied
    /// with BothFaces, because Mirror would put the second one at the tail end.
    /// </summary>
    public override Figure Sculpt()
    {
        Ink skin = 0x8C9AB2;
        return new Figure()
            .Add(skin, Tube((-0.92, 0.08, 0, 0.12), (-0.35, 0, 0, 0.38), (0.35, 0, 0, 0.5), (0.8, 0.04, 0, 0.35), (1.08, 0.1, 0, 0.15)))
            .Paint(White, Below(-0.08))
            .Paint(Wine, Stencil((0.4, -0.1), (1.2, -0.06), (1.2, -0.34), (0.62, -0.32)))
            .Paint(White, Stencil((-0.09, 0), (0.09, 0), (0, -0.2)).Row(3, 0.18).Move(0.74, -0.05))
            .SideEyes(0.66, 0.18, 0.08)
            .Add(skin, All(
                Cushion(0.12, 0.18, (0.42, 0.3), (0.15, 0.75), (-0.2, 1), (-0.25, 0.25)),
                Cushion(0.11, 0.15, (-0.75, 0.08), (-1.3, 0.7), (-1.12, 0.06), (-1.26, -0.42))))
            .Add(skin, Egg(0.17, 0.36, 0.08).Turn(-40, 0, -35).Move(0.02, -0.42, 0.5).BothFaces())
            .Show(0, -14)
            .Sized(1.13);
    }
}
