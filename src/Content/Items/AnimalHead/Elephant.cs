/*
 * Builds the elephant's head in one chain, joining head and trunk into one grey solid before the
 * eyes, ears and tusks are added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.AnimalHead;

/// <summary>A grey head with huge round ears and a trunk curled forward.</summary>
internal sealed class Elephant : Recipe
{
    /// <summary>
    /// Each trunk point is x, y, z and radius, so the trunk thins from 0.27 to 0.15. It ends at x
    /// 0.5 and is not mirrored.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Grey, Join(0.14, Egg(0.6, 0.62, 0.55).Move(0, 0.15),
            Tube((0, 0, 0.4, 0.27), (0, -0.45, 0.62, 0.2), (0.06, -0.85, 0.7, 0.17), (0.36, -0.95, 0.8, 0.15), (0.5, -0.7, 0.86, 0.15))))
        .Eyes(0.28, 0.28, 0.095)
        .Add(0x8F9AAD, Egg(0.5, 0.62, 0.16).Lean(-12).Move(0.78, 0.22, -0.05).Mirror())
        .Paint(Rose, Oval(0.85, 0.22, 0.29, 0.41).Mirror())
        .Add(White, Pill((0.3, -0.22, 0.3), (0.46, -0.52, 0.52), 0.11, 0.05).Mirror())
        .Sized(1.13);
}
