/*
 * Models a Viking helmet from half an egg, a flat can as its rim and a mirrored pair of tubes.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A grey dome with a gold band and two white horns.</summary>
internal sealed class VikingHelmet : Recipe
{
    /// <summary>
    /// The egg is cut at its middle first and moved afterwards, so its open edge lands at -0.45,
    /// the height of the rim. The horns start at X = 0.55, inside the dome, which hides their
    /// roots.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey.Glazed, Egg(0.72, 0.85, 0.72).Keep(0.05, Above(0)).Move(0, -0.45))
        .Paint(Gold, Stripe(0, 0.09))
        .Add(Gold, Can(0.78, 0.13, 0.07).Move(0, -0.45))
        .Paint(Cocoa.Matt, Core(0.62))
        .Add(White, Tube((0.55, -0.08, 0, 0.24), (0.95, 0.1, 0, 0.2), (1.1, 0.48, 0, 0.13), (1, 0.85, 0, 0.05)).Mirror())
        .Show(12)
        .Sized(1.13);
}
