using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A tall black cylinder with a wide brim, a red band and a buckle.</summary>
internal sealed class TopHat : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x38364E), Join(0.06, Lathe(0.06, (0.5, -0.5), (0.48, 0), (0.58, 0.72)), Can(0.98, 0.09, 0.08).Move(0, -0.55)))
        .Paint(Red, All(Band(-0.24, 0.17), Core(0.5).Within(Below(-0.6))))
        .Paint(Gold, Patch(0, -0.24, 0.15, 0.13).Shell(0.045))
        .Show(20);
}
