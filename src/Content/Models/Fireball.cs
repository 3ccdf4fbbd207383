/*
 * Builds a fireball from two pieces about one centre, prepared through Pieces and then placed from
 * the same list with an unlit material.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Models;

/// <summary>A dark "Core" in the three lobes of "Flame", 1.4 across, which tumbles as a whole. It is drawn over the pile.</summary>
internal static class Fireball
{
    private const float Scale = 0.62f;

    /// <summary>
    /// Both balls share a centre and the smaller is painted last; the other way round, the larger
    /// would cover it.
    /// </summary>
    private static readonly Piece _flame = new(nameof(Fireball), "Flame", Scale, 900, () => new Figure()
        .Add(new Ink(0xFF5A14, 1), Lobes())
        .Paint(new Ink(0xFFA51E, 1), Ball(0.98))
        .Paint(new Ink(0xFFE65A, 1), Ball(0.8)));

    private static readonly Piece _core = new(nameof(Fireball), "Core", Scale, 500, () => new Figure()
        .Add(new Ink(0x5E1410, 1), Ball(0.5))
        .Paint(new Ink(0xE8401A, 1), Stroke(0.035, (0, 0), (0.1, 0.18), (-0.04, 0.32), (0.08, 0.55)).Spokes(3)));

    public static Piece[] Pieces => [_flame, _core];

    public static void Build(Node root)
    {
        // Without a depth test the nearer surface does not win by itself, so the order of Pieces
        // matters: flame first, core second.
        foreach (var piece in Pieces)
            piece.Place(root).Get<MeshRenderer>()!.Material = new() { Shading = Shading.Unlit, DepthTest = false };
    }

    /// <summary>
    /// Lobe 2 gets Turn(0, 80, 240): steps of 120 spread the lobes evenly, and steps of 40 take
    /// them out of one plane.
    /// </summary>
    private static Shape Lobes() => Join(0.15, [Ball(0.62), .. Enumerable.Range(0, 3).Select(lobe =>
        Tube((-0.2, 0.4, 0, 0.4), (0.15, 0.72, 0.15, 0.3), (0.6, 0.85, 0.3, 0.16), (0.9, 0.72, 0.35, 0.04))
            .Turn(0, 40 * lobe, 120 * lobe))]);
}
