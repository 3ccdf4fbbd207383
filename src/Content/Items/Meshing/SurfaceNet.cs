/*
 * Turns a distance function into a triangle mesh; negative distances lie inside. Of drives three
 * passes: it measures the grid block by block and lists the cells near the surface, gives a point
 * to each listed cell whose corners differ in sign, then joins the points of neighbouring cells
 * into quads. The passes share the flat arrays and the list. Measuring must finish before points
 * are placed, because a cell's corners may lie in a block that is measured later.
 */
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>
/// Meshes a shape on a grid: one point in each cell that the surface crosses, one quad for each grid edge that pierces it.
/// </summary>
internal sealed class SurfaceNet
{
    private const int Block = 4;

    private readonly Shape _shape;
    private readonly Vector3 _origin;
    private readonly float _cell;
    private readonly int _width, _height, _depth;
    /// <summary>
    /// An entry of _pointOfCell counts only where the surface crosses the cell. Elsewhere it stays
    /// 0, which is also the index of a real point.
    /// </summary>
    private readonly int[] _strides, _corners, _pointOfCell;
    private readonly float[] _distances;
    private readonly List<(int X, int Y, int Z)> _nearSurface = [];
    private readonly Draft _draft = new();

    private SurfaceNet(Shape shape, Extent extent, float cell)
    {
        _shape = shape;
        _cell = cell;
        _origin = extent.Low - new Vector3(cell);
        var cells = (extent.High - extent.Low) / cell;
        (_width, _height, _depth) = (WholeBlocks(cells.X), WholeBlocks(cells.Y), WholeBlocks(cells.Z));
        _strides = [1, _width, _width * _height];
        // Offsets from a cell to its corners: bit 0 steps in x, bit 1 in y, bit 2 in z.
        _corners = [.. Enumerable.Range(0, 8).Select(corner => Index(corner & 1, corner >> 1 & 1, corner >> 2))];
        _distances = new float[_width * _height * _depth];
        _pointOfCell = new int[_distances.Length];
    }

    public static Draft Of(Shape shape, Extent extent, float cell)
    {
        var net = new SurfaceNet(shape, extent, cell);
        for (var z = 0; z < net._depth; z += Block)
            for (var y = 0; y < net._height; y += Block)
                for (var x = 0; x < net._width; x += Block)
                    net.MeasureBlock(x, y, z);
        foreach (var (x, y, z) in net._nearSurface)
            net.PlacePoint(x, y, z);
        foreach (var (x, y, z) in net._nearSurface)
            net.JoinPoints(x, y, z);
        return net._draft;
    }

    /// <summary>
    /// Rounds up to whole blocks with more than three samples to spare: 8.9 cells give 11 / 4 + 1 =
    /// 3 blocks, or 12 samples, while 9 cells give 16.
    /// </summary>
    private static int WholeBlocks(float cells) => ((int)(cells + 3) / Block + 1) * Block;

    private int Index(int x, int y, int z) => x + (y + z * _height) * _width;

    private Vector3 Place(int x, int y, int z) => _origin + _cell * new Vector3(x, y, z);

    /// <summary>
    /// Measures the distances in one block.
    /// To save time, a block far from the surface takes that of its centre throughout.
    /// </summary>
    private void MeasureBlock(int left, int bottom, int back)
    {
        var middle = _shape(Place(left, bottom, back) + new Vector3(_cell * (Block - 1) / 2));
        // The block's cells reach at most 2.5 * sqrt(3), about 4.3 cells, from its centre. As long
        // as the distance changes no faster than the point moves, a centre 5.6 cells away rules
        // out a crossing, and its sign holds throughout.
        var near = MathF.Abs(middle) < _cell * Block * 1.4f;
        for (var z = back; z < back + Block; z++)
            for (var y = bottom; y < bottom + Block; y++)
                for (var x = left; x < left + Block; x++)
                {
                    _distances[Index(x, y, z)] = near ? _shape(Place(x, y, z)) : middle;
                    if (near && x + 1 < _width && y + 1 < _height && z + 1 < _depth)
                        _nearSurface.Add((x, y, z));
                }
    }

    /// <summary>A cell's point is the mean of the crossings on its twelve edges.</summary>
    private void PlacePoint(int x, int y, int z)
    {
        int cell = Index(x, y, z), inside = 0;
        for (var corner = 0; corner < 8; corner++)
            inside += _distances[cell + _corners[corner]] < 0 ? 1 : 0;
        if (inside is 0 or 8)
            return;
        var sum = Vector4.Zero;
        for (var corner = 0; corner < 8; corner++)
            for (var bit = 1; bit < 8; bit <<= 1)
            {
                // A corner that already has the bit is compared with itself, so each edge counts
                // once. Differing signs keep the divisor from zero: -0.2 to 0.6 crosses at 0.25.
                float from = _distances[cell + _corners[corner]], to = _distances[cell + _corners[corner | bit]];
                if (from < 0 != to < 0)
                    sum += new Vector4(Vector3.Lerp(Extent.Corner(corner), Extent.Corner(corner | bit), from / (from - to)), 1);
            }
        _pointOfCell[cell] = _draft.Add(_shape.Pull(Place(x, y, z) + _cell * sum.AsVector3() / sum.W, _cell));
    }

    private void JoinPoints(int x, int y, int z)
    {
        // The quads below look one cell back on two axes, which would leave the grid here.
        if (x == 0 || y == 0 || z == 0)
            return;
        var cell = Index(x, y, z);
        var inside = _distances[cell] < 0;
        for (var axis = 0; axis < 3; axis++)
        {
            if (_distances[cell + _strides[axis]] < 0 == inside)
                continue;
            // Swapping the strides when the edge leads inwards reverses the winding, so the
            // triangles face outwards either way.
            int across = _strides[(axis + (inside ? 1 : 2)) % 3], along = _strides[(axis + (inside ? 2 : 1)) % 3];
            AddQuad(_pointOfCell[cell - across - along], _pointOfCell[cell - along], _pointOfCell[cell], _pointOfCell[cell - across]);
        }
    }

    private void AddQuad(int a, int b, int c, int d)
    {
        var points = _draft.Points;
        // Shifting the corners by one splits the quad along its shorter diagonal and keeps the
        // winding.
        if (Vector3.DistanceSquared(points[a], points[c]) > Vector3.DistanceSquared(points[b], points[d]))
            (a, b, c, d) = (b, c, d, a);
        _draft.Faces.Add(new(a, b, c, 0));
        _draft.Faces.Add(new(a, c, d, 0));
    }
}
