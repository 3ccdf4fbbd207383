/*
 * Builds the helicopter from a joined cabin, tail and mast, then adds rotor, skids, struts and
 * tail disc.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A round purple cabin with a slim tail and a broad cross-shaped rotor.</summary>
internal sealed class Helicopter : Recipe
{
    /// <summary>
    /// A blade runs through the mast to both sides, so two of them, 90 degrees apart, make four
    /// arms. The struts reach down to -0.5 - 0.16 = -0.66, into the skids, whose tops lie near
    /// -0.6.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Purple.Glazed, Join(0.14,
            Egg(0.68, 0.54, 0.5).Move(0.3, 0),
            Wire(0.13, (-0.2, 0.08, 0), (-1.02, 0.2, 0), (-1.16, 0.5, 0)),
            Can(0.1, 0.15, 0.04).Move(0.22, 0.6)))
        .Paint(new Ink(0xB8E8FF).Glazed, Patch(0.85, 0.3, 0.48, 0.36, 0.16))
        .With([40, 130], (helicopter, turn) => helicopter.Add(Yellow, Box(0.92, 0.06, 0.14, 0.05).Turn(0, turn).Move(0.22, 0.74)))
        .Add(Silver, Pill((-0.2, -0.68, 0.34), (0.8, -0.68, 0.34), 0.085).BothFaces())
        .With([-0.3, 0.3], (helicopter, z) => helicopter.AddFacets(Bar((0.3, -0.5, z), 0.14, 0.16, 0.04), Slate))
        .Add(Yellow, Disc(0.2, 0.17, 0.08).Move(-1.12, 0.4))
        .Show(24, -14)
        .Sized(1.13);
}
