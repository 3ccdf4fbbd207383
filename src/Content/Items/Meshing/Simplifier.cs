using System.Runtime.InteropServices;

namespace Vantrel.Content.Items.Meshing;

/// <summary>
/// Thins a draft by sliding points onto their neighbours, the least visible change first. The points that are left stay exactly
/// on the surface, and borders of paint keep their line.
/// </summary>
internal sealed class Simplifier
{
    private const double FirstLimit = 1e-8, LastLimit = 1;

    private readonly Vector3[] _points, _normals;
    private readonly Face[] _faces;
    private readonly Quadrics _quadrics;
    private readonly List<int>[] _facesAt;
    private readonly int[] _bordersAt, _changedInSweep;
    private readonly double[] _cheapestAt;
    private readonly List<int> _neighbours = [], _otherNeighbours = [];
    private int _faceCount, _sweep;
    private double _limit = FirstLimit;

    public Simplifier(Draft draft)
    {
        _points = [.. draft.Points];
        _normals = [.. draft.Normals];
        _faces = [.. draft.Faces];
        _faceCount = draft.Faces.Count;
        _bordersAt = new int[_points.Length];
        _changedInSweep = new int[_points.Length];
        _cheapestAt = new double[_points.Length];
        _quadrics = new(draft);
        _facesAt = Array.ConvertAll(_points, _ => new List<int>(8));
        for (var face = 0; face < _faces.Length; face++)
            for (var corner = 0; corner < 3; corner++)
                _facesAt[_faces[face][corner]].Add(face);
        foreach (var face in _faces)
            for (var corner = 0; corner < 3; corner++)
                MarkIfBorder(face.From(corner));
    }

    /// <summary>
    /// Thins the draft to that many faces; a further call thins further.
    /// It sweeps over all points with a rising limit of cost, which is several times faster than a priority queue and looks the same.
    /// </summary>
    public List<Face> Thin(int mostFaces)
    {
        while (_limit < LastLimit && _faceCount > mostFaces)
        {
            Sweep(_limit, mostFaces);
            _limit *= _faceCount > 2 * mostFaces ? 1.7 : 1.2;
        }
        return [.. _facesAt.SelectMany(faces => faces).Distinct().Order().Select(face => _faces[face])];
    }

    /// <summary>
    /// Counts the borders at each point. An edge between two inks is visited from both its faces and an open edge only once, so each
    /// visit adds 2 / sides, and every border edge ends up counting 2.
    /// </summary>
    private void MarkIfBorder(Face face)
    {
        if (!IsBorder(face.A, face.B, out var sides))
            return;
        _quadrics.AddWall(face);
        _bordersAt[face.A] += 2 / sides;
        _bordersAt[face.B] += 2 / sides;
    }

    private bool IsBorder(int a, int b, out int sides)
    {
        var ink = -1;
        var mixed = false;
        sides = 0;
        foreach (var face in FacesAt(a))
        {
            if (!_faces[face].Has(b))
                continue;
            mixed |= sides++ > 0 && _faces[face].Ink != ink;
            ink = _faces[face].Ink;
        }
        return mixed || sides == 1;
    }

    /// <summary>A neighbourhood changes at most once in a sweep, and a point where borders meet never moves.</summary>
    private void Sweep(double limit, int enoughFaces)
    {
        _sweep++;
        for (var point = 0; point < _points.Length && _faceCount > enoughFaces; point++)
        {
            if (_cheapestAt[point] >= limit || _changedInSweep[point] == _sweep || _bordersAt[point] is not (0 or 4))
                continue;
            if (BestTarget(point, limit) is not (>= 0 and var target))
                continue;
            foreach (var neighbour in _neighbours)
            {
                _changedInSweep[neighbour] = _sweep;
                _cheapestAt[neighbour] = 0;
            }
            Slide(point, target);
        }
    }

    private int BestTarget(int point, double limit)
    {
        FindNeighbours(point, _neighbours);
        var best = -1;
        var cheapest = double.MaxValue;
        foreach (var neighbour in _neighbours)
        {
            var cost = _quadrics.Cost(point, neighbour);
            cheapest = Math.Min(cheapest, cost);
            if (cost < limit && _changedInSweep[neighbour] != _sweep && MaySlide(point, neighbour))
            {
                best = neighbour;
                limit = cost;
            }
        }
        _cheapestAt[point] = cheapest;
        return best;
    }

    private void FindNeighbours(int point, List<int> found)
    {
        found.Clear();
        foreach (var face in FacesAt(point))
        {
            var (a, b, c, _) = _faces[face];
            if (a != point && !found.Contains(a))
                found.Add(a);
            if (b != point && !found.Contains(b))
                found.Add(b);
            if (c != point && !found.Contains(c))
                found.Add(c);
        }
    }

    private bool MaySlide(int from, int to)
    {
        if (!IsBorder(from, to, out var sharedFaces) && _bordersAt[from] > 0)
            return false;
        foreach (var face in FacesAt(from))
            if (!_faces[face].Has(to) && IsSpoiled(_faces[face], _faces[face].Replace(from, to)))
                return false;

        // If the two points share a neighbour other than the far corners of their common faces, the slide would pinch the surface.
        FindNeighbours(to, _otherNeighbours);
        var sharedNeighbours = 0;
        foreach (var neighbour in _neighbours)
            sharedNeighbours += _otherNeighbours.Contains(neighbour) ? 1 : 0;
        return sharedNeighbours == sharedFaces;
    }

    /// <summary>No face may turn away from the surface or become a needle, unless it was already as bad before the slide.</summary>
    private bool IsSpoiled(Face before, Face after)
    {
        var (facing, plumpness) = Quality(after);
        if (facing >= 0.5f && plumpness >= 0.02f)
            return false;
        var old = Quality(before);
        return !(facing >= MathF.Min(0.5f, old.Facing) && plumpness >= MathF.Min(0.02f, old.Plumpness));
    }

    private (float Facing, float Plumpness) Quality(Face face)
    {
        Vector3 a = _points[face.A], b = _points[face.B], c = _points[face.C];
        Vector3 normal = Vector3.Cross(b - a, c - a), wanted = _normals[face.A] + _normals[face.B] + _normals[face.C];
        var longest = MathF.Max((b - a).LengthSquared(), MathF.Max((c - a).LengthSquared(), (c - b).LengthSquared()));
        return (Vector3.Dot(normal, wanted) / (normal.Length() * wanted.Length() + 1e-20f), normal.Length() / (longest + 1e-20f));
    }

    private void Slide(int from, int to)
    {
        foreach (var face in _facesAt[from].ToArray())
        {
            if (_faces[face].Has(to))
            {
                for (var corner = 0; corner < 3; corner++)
                    _facesAt[_faces[face][corner]].Remove(face);
                _faceCount--;
                continue;
            }
            _faces[face] = _faces[face].Replace(from, to);
            _facesAt[to].Add(face);
        }
        _facesAt[from].Clear();
        _quadrics.Merge(from, to);
    }

    private Span<int> FacesAt(int point) => CollectionsMarshal.AsSpan(_facesAt[point]);
}
