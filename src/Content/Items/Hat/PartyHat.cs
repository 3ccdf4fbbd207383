/*
 * Models a party hat as a turned cone, with dots where balls meet its surface.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Hat;

/// <summary>A pink paper cone with white dots and a yellow pompom.</summary>
internal sealed class PartyHat : Recipe
{
    /// <summary>
    /// The dots follow the slope, which loses 0.4 of radius per unit of height. At height -0.45 the
    /// profile is 0.72 - 0.4 * 0.4 = 0.56 wide, and the balls sit at 0.6, 0.04 further out, as they
    /// do in the other two rows.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Pink, Lathe(0.04, (0.72, -0.85), (0.04, 0.85)))
        .Paint(White, All(
            Ball(0.15).Move(0, -0.45, 0.6).Around(6),
            Ball(0.13).Move(0, 0.02, 0.41).Around(4, 30),
            Ball(0.1).Move(0, 0.42, 0.25).Around(3)))
        .Paint(Purple.Matt, Below(-0.86))
        .Add(Yellow.Matt, All(Ball(0.25).Move(0, 0.98), Ring(0.72, 0.11).Move(0, -0.82)))
        .Show(10, 0, -12);
}
