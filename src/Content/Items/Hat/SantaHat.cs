/*
 * Models a Santa hat as a bent, tapering tube with a ring and a ball of fur.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A drooping red cone with a white fur rim and ball.</summary>
internal sealed class SantaHat : Recipe
{
    /// <summary>
    /// The thick end of the tube is round and would bulge far below the rim, so Keep cuts it flat
    /// at -0.62. Wine then colours that cut as the opening. The fur ball is centred near the tube's
    /// end and swallows it.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Matt, Tube((0, -0.45, 0, 0.68), (0.02, 0.1, 0, 0.48), (0.25, 0.58, 0, 0.3), (0.66, 0.62, 0, 0.18), (0.9, 0.28, 0, 0.1))
            .Keep(0.05, Above(-0.62)))
        .Paint(Wine.Matt, Below(-0.56))
        .Add(White.Matt, All(Ring(0.66, 0.25).Move(0, -0.55), Ball(0.26).Move(0.96, 0.12)))
        .Show(10)
        .Sized(1.07);
}
