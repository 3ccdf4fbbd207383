using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Models;

/// <summary>A zigzag ribbon from the origin 3 units up its y axis. Of "Shape1" to "Shape3" one is shown at a time, over the pile.</summary>
internal static class Bolt
{
    private const float Length = 3;

    private static readonly float[][] _zigzags =
    [
        [0, 0.2f, -0.16f, 0.28f, -0.08f, 0.14f, -0.24f, 0.1f, 0],
        [0, -0.22f, 0.1f, -0.12f, 0.3f, -0.2f, 0.06f, -0.18f, 0],
        [0, 0.1f, -0.3f, 0.04f, -0.18f, 0.26f, -0.06f, 0.22f, 0],
    ];

    /// <summary>Across the ribbon: a white core with a yellow edge in a violet glow.</summary>
    private static readonly (float Offset, Ink Ink, float Opacity)[] _across =
    [
        (-0.32f, 0x9B5CFF, 0), (-0.13f, 0x9B5CFF, 0.7f), (-0.11f, 0xFFE033, 1), (-0.04f, 0xFFFFFF, 1),
        (0.04f, 0xFFFFFF, 1), (0.11f, 0xFFE033, 1), (0.13f, 0x9B5CFF, 0.7f), (0.32f, 0x9B5CFF, 0),
    ];

    private static readonly Mesh[] _shapes = [.. _zigzags.Select(Ribbon)];

    public static void Build(Node root)
    {
        foreach (var shape in _shapes)
            shape.PlaceGlowing(root, overEverything: true).SetActive(shape == _shapes[0]);
    }

    private static Mesh Ribbon(float[] zigzag, int number) => Sheet.Of($"Shape{number + 1}", zigzag.Length, _across.Length, (row, column) =>
    {
        var (offset, ink, opacity) = _across[column];
        var width = row == 0 || row == zigzag.Length - 1 ? 0.3f : 1;
        return Sheet.Glowing(new(zigzag[row] + offset * width, Length * row / (zigzag.Length - 1), 0), ink, opacity);
    });
}
