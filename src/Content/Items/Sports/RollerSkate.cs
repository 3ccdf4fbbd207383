/*
 * Builds the skate as one chain on a new figure: the boot and its colours come first, then the
 * axle block, then the wheels and their hubs.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A pink ankle boot with white laces on four wheels.</summary>
internal sealed class RollerSkate : Recipe
{
    /// <summary>
    /// Band(0.24, 0.64) keeps heights -0.4 to 0.88, which flattens the sole and the top. The white
    /// sole then fills -0.4 to -0.27, and the wine egg sits at 0.88, on the cut. Mirror and
    /// BothFaces turn one wheel into four.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Pink, Join(0.2, Box(0.42, 0.6, 0.36, 0.28).Move(-0.36, 0.36), Pill((-0.4, -0.1, 0), (0.55, -0.12, 0), 0.38, 0.35))
            .Keep(0.05, Band(0.24, 0.64)))
        .Paint(White, All(
            Below(-0.27),
            Above(0.7),
            Patch(0, 0, 0.2, 0.05).Lean(20).At((0.02, 0.5, 0), (0.1, 0.3, 0)),
            Patch(0, 0, 0.2, 0.05).Lean(55).Move(0.33, 0.16)))
        .Paint(Wine, Egg(0.28, 0.1, 0.22).Move(-0.36, 0.88))
        .AddFacets(Bar((0, -0.5, 0), 0.58, 0.13, 0.2), Slate)
        .Add(Teal, Disc(0.27, 0.13, 0.08).Move(0.48, -0.68, 0.28).Mirror().BothFaces())
        .Paint(Yellow, Dot(0.48, -0.68, 0.12).Mirror())
        .Show(10, -15);
}
