/*
 * Draws a stopwatch as three pieces that share one scale, so offsets in Build use the units of the
 * drawing. ModelTemplates prepares the meshes from Pieces, so a piece that Build places belongs in
 * that list too. The three nodes are siblings under the root, so the button and the hand can move
 * without the case.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Models;

/// <summary>The stopwatch, 4.7 wide, round the centre of its face: "Case", "Button" (dips along y) and "Hand" (turns about z).</summary>
internal static class BoosterStopwatch
{
    /// <summary>
    /// The hoop reaches 0.85 + 0.15 = 1 unit from the centre, which makes the case 2 * 2.35 = 4.7
    /// wide.
    /// </summary>
    private const float Scale = 2.35f;

    private static readonly Piece _case = new(nameof(BoosterStopwatch), "Case", Scale, 5000, () => new Figure()
        .Add(Blue.Glazed.Fade(0x4FA8FF, -0.8, 0.9), Join(0.04, Hoop(0.85, 0.15).Move(0, 0, 0.08), Disc(0.94, 0.16, 0.1).Move(0, 0, -0.06)))
        .Add(White.Matt, Disc(0.76, 0.06, 0.02).Move(0, 0, 0.08))
        .Paint(0xA9B8E0, Patch(0, 0.61, 0.018, 0.04, 0.005).Spokes(12))
        .Paint(Navy, Patch(0, 0.6, 0.03, 0.06, 0.01).Spokes(4))
        .Add(Silver, Can(0.11, 0.14, 0.02).Move(0, 1.05))
        .Add(Gold, Can(0.12, 0.12, 0.05).Move(0, 1.03).Lean(-42).Mirror()));

    private static readonly Piece _button = new(nameof(BoosterStopwatch), "Button", Scale, 800, () => new Figure()
        .Add(Red.Glazed, Can(0.26, 0.1, 0.08)));

    private static readonly Piece _hand = new(nameof(BoosterStopwatch), "Hand", Scale, 800, () => new Figure()
        .Add(Red, Join(0.02, Pill((0, -0.12, 0), (0, 0.54, 0), 0.055, 0.035), Egg(0.09, 0.09, 0.06))));

    public static Piece[] Pieces => [_case, _button, _hand];

    public static void Build(Node root)
    {
        _case.Place(root);
        _button.Place(root, 0, 1.24);
        // Place negates z, so 0.19 brings the hand about 0.45 towards -z, in front of the face.
        _hand.Place(root, 0, 0, 0.19);
    }
}
