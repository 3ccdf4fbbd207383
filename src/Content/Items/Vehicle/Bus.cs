using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A long yellow box with a row of windows and a dark stripe.</summary>
internal sealed class Bus : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Yellow.Satin, Box(1.15, 0.52, 0.46, 0.17))
        .Paint(new Ink(0x2F5FB0).Satin, All(Patch(0, 0.2, 0.18, 0.16, 0.04).Row(4, 0.48), Box(2, 0.17, 0.3, 0.05).Move(0, 0.19)))
        .Paint(Black, Band(-0.13, 0.045))
        .Wheels(Silver, 0.27, -0.5, 0.38, -0.64, 0.64)
        .Show(16, -22);
}
