/*
 * Lists the planes that bound a convex stone, which FacetCutter then trims against one another
 * into flat facets.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A cut purple stone with a flat top and bright facets.</summary>
internal sealed class Gem : Recipe
{
    /// <summary>
    /// Facets take the five inks in turn by their place in the list, so inserting or moving a plane
    /// recolours the ones after it.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .AddFacets(
            [
                new(0, 1, 0, 0.5f),
                .. Girdle(8, 42, 0.84), .. Girdle(8, 62, 0.75, 22.5),
                .. Girdle(8, -40, 0.76), .. Girdle(8, -22, 0.93, 22.5),
            ],
            Flash(0xB56BFF, 0x8E44E0), Flash(0xE2BCFF, 0xA552F5), Flash(0x7A26D6, 0xB56BFF),
            Flash(0xC98BFF, 0x6A1FC4), Flash(0x9440EE, 0xDDA6FF))
        .Show(22, 8);

    private static Ink Flash(Ink light, Ink dark) => light.Glazed.Fade(dark, (-0.8, 0.6, 0.3), (0.8, -0.6, 0.3));
}
