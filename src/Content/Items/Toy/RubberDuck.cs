/*
 * Builds the duck from a smoothly joined body, head and tail, then adds eyes, wings and bill.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A bathing duck with an orange bill and small wings.</summary>
internal sealed class RubberDuck : Recipe
{
    /// <summary>
    /// The head ends at X = 0.36 + 0.52 = 0.88, so the bill, centred at 0.86, is about half sunk in
    /// it and cannot come loose.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Yellow.Glazed, Join(0.2,
            Egg(0.85, 0.52, 0.58).Move(-0.05, -0.42),
            Ball(0.52).Move(0.36, 0.36),
            Pill((-0.6, -0.3, 0), (-0.98, 0.05, 0), 0.2, 0.08)))
        .SideEyes(0.52, 0.5, 0.115)
        .Add(0xFFB400, Egg(0.42, 0.24, 0.14).Lean(-12).Move(-0.2, -0.35, 0.52).BothFaces())
        .Add(0xFF6A14, Egg(0.32, 0.14, 0.27).Move(0.86, 0.27))
        .Show(10, -15)
        .Sized(1.07);
}
