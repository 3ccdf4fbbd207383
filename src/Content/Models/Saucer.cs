/*
 * Assembles a saucer from sculpted pieces and one beam mesh written as rows of vertices. The
 * pieces go through Pieces, which ModelTemplates prepares ahead, while Build makes the beam
 * itself. Parenting decides what moves together: the lamps follow the disc, and the disc, pilot
 * and dome follow the hull.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Models;

/// <summary>
/// The flying saucer, 5.2 wide, round the centre of its disc. "Hull" leans towards the eye and holds "Disc" (turns about y, carries
/// "Lamp1" to "Lamp5"), "Pilot" and "Dome". "Cone" is the beam, which hangs from the origin and opens by its scale.
/// </summary>
internal static class Saucer
{
    /// <summary>
    /// Scale applies to the pieces alone; the cone's length and its two radii are already in the
    /// model's units.
    /// </summary>
    private const float Scale = 2.6f, ConeLength = 7.5f, ConeTop = 0.9f, ConeFoot = 3.8f;
    private const int Lamps = 5, ConeColumns = 13;

    private static readonly Piece _disc = new(nameof(Saucer), "Disc", Scale, 3000, () => new Figure()
        .Add(new Ink(0x6A35D8).Glazed.Fade(0x9560F8, -0.1, 0.22),
            Vase((0, -0.24), (0.5, -0.22), (0.92, -0.08), (0.98, 0.02), (0.78, 0.15), (0.4, 0.25), (0, 0.26)))
        .Add(Gold, Ring(0.47, 0.055).Move(0, 0.25))
        .Add(0xFFF3A8, Egg(0.4, 0.12, 0.4).Move(0, -0.23)));

    private static readonly Piece _lamp = new(nameof(Saucer), "Lamp", Scale, 300, () => new Figure()
        .Add(new Ink(0xFFE94A).Glazed, Ball(0.095)));

    private static readonly Piece _pilot = new(nameof(Saucer), "Pilot", Scale * 0.3f, 1200, () => new Figure()
        .Add(0x62D63C, Join(0.15,
            Egg(0.82, 0.66, 0.66),
            Egg(0.5, 0.5, 0.45).Move(0, -0.75),
            Pill((0.3, 0.5, 0), (0.45, 0.9, 0), 0.07, 0.13).Mirror()))
        .Eyes(0.33, 0.1, 0.19)
        .Paint(Pupil, Dot(0, -0.16, 0.18).Within(Below(-0.2)).InFront()));

    private static readonly Piece _dome = new(nameof(Saucer), "Dome", Scale, 1000, () => new Figure()
        .Add(new Ink(0xBFEFFF).Glazed, Egg(0.46, 0.58, 0.46).Keep(0.02, Above(0))));

    public static Piece[] Pieces => [_disc, _lamp, _pilot, _dome];

    public static void Build(Node root)
    {
        // The beam hangs on the root, not on the hull, so the hull's lean of 16 degrees does not
        // tilt it.
        Sheet.Of("Cone", 2, ConeColumns, ConeVertex).PlaceGlowing(root);
        var hull = new Node("Hull", root) { LocalAngles = new(-16, 0, 0) };
        var disc = _disc.Place(hull);
        for (var lamp = 0; lamp < Lamps; lamp++)
        {
            // Five lamps stand 72 degrees apart, at 0, 72, 144, 216 and 288, and are numbered from
            // 1.
            var (x, z) = OnCircle(lamp * 360.0 / Lamps, 0.82);
            _lamp.Place(disc, x, 0.11, z).Name += lamp + 1;
        }
        // Place uses the piece's own scale, so the pilot sits 1.6 * 2.6 * 0.3 = 1.25 up, not 1.6 *
        // 2.6.
        _pilot.Place(hull, 0, 1.6);
        _dome.Place(hull, 0, 0.24).Get<MeshRenderer>()!.Material.Color = Color.White with { A = 0.28f };
    }

    private static Vertex ConeVertex(int row, int column)
    {
        // Columns 0, 6 and 12 give -90, 0 and 90 degrees, so the beam is only the half circle on
        // the +z side, behind the origin. A full circle would lay two glowing layers over each
        // other, as the sheet shows from both sides.
        var (x, z) = OnCircle(180.0 * column / (ConeColumns - 1) - 90, row == 0 ? ConeTop : ConeFoot);
        return Sheet.Glowing(new((float)x, -row * ConeLength, (float)z), 0xFFF7B0, row == 0 ? 0.75f : 0.04f);
    }
}
