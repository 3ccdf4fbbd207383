/*
 * Builds the pizza slice in one chain, painting the toppings on a slab and adding the crust as a
 * tube.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A yellow wedge with a thick crust and salami on both faces.</summary>
internal sealed class Pizza : Recipe
{
    /// <summary>
    /// The crust follows the slab's upper edge and is thicker than it, with a radius of 0.22 to
    /// 0.28 against a half depth of 0.19.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(0xFFC83A, Slab(0.19, 0.08, (-0.84, 0.66), (0.84, 0.66), (0, -1.15)))
        .Paint(0xDE2F28, Dot(0, 0, 0.2).At((-0.32, 0.28, 0), (0.28, 0.2, 0), (-0.02, -0.34, 0)))
        .Paint(Green, Oval(0, 0, 0.08, 0.055).At((-0.2, -0.05, 0), (0.02, -0.72, 0), (0.02, 0.44, 0)))
        .Add(new Ink(0xD98A3D).Matt, Tube((-0.8, 0.64, 0, 0.22), (0, 0.78, 0, 0.28), (0.8, 0.64, 0, 0.22)))
        .Sized(0.95);
}
