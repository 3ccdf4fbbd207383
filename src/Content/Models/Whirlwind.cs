using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;

namespace Vantrel.Content.Models;

/// <summary>
/// A funnel of four open pale rings about the y axis, "Ring1" (lowest and smallest) to "Ring4".
/// It is drawn over the pile.
/// </summary>
internal static class Whirlwind
{
    private const int Columns = 33;
    private const double OpenDegrees = 300;

    private static readonly Mesh[] _rings =
    [
        .. Enumerable.Range(1, 4).Select(ring => Sheet.Of($"Ring{ring}", 3, Columns, (row, column) => VertexAt(ring, row, column))),
    ];

    public static void Build(Node root)
    {
        foreach (var ring in _rings)
            ring.PlaceGlowing(root, overEverything: true);
    }

    /// <summary>
    /// A ring is a stroke that swells towards its head and slopes like the funnel, so it shows from above and from the side.
    /// </summary>
    private static Vertex VertexAt(int ring, int row, int column)
    {
        var along = column / (Columns - 1.0);
        var swell = double.SinPi(along * along);
        var across = (row - 1) * swell * (0.13 + 0.04 * ring);
        var (x, z) = OnCircle(110 * ring + along * OpenDegrees, 0.75 * ring - 0.15 + 0.3 * along + across);
        var opacity = (float)((row == 0 ? 0.2 : 0.9) * Math.Sqrt(swell));
        return Sheet.Glowing((x, 0.8 * ring + across, z).ToVector(), row == 0 ? 0x8FF0E4u : 0xFFFFFFu, opacity);
    }
}
