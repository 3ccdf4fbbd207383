namespace Vantrel.Content.Items.Meshing;

/// <summary>
/// Measures the error of moving a point of a draft: how far the new place lies from the faces that the point stands for.
/// A point counts as a spot in seven dimensions (place, normal, openness), so that harm to the light counts like harm to the outline.
/// </summary>
internal sealed class Quadrics
{
    private const int Dimensions = 7, Terms = Dimensions * (Dimensions + 1) / 2 + Dimensions + 1;

    /// <summary>How much distance a difference of 1 in the normal, or in the openness, counts as.</summary>
    private const float NormalWorth = 0.075f, OpennessWorth = 0.045f;

    private readonly Draft _draft;
    private readonly double[] _spots, _terms, _ownCosts, _care;

    public Quadrics(Draft draft)
    {
        var count = draft.Points.Count;
        _draft = draft;
        _spots = new double[count * Dimensions];
        _terms = new double[count * Terms];
        _ownCosts = new double[count];
        for (var point = 0; point < count; point++)
        {
            var spot = Spot(point);
            for (var axis = 0; axis < 3; axis++)
            {
                spot[axis] = draft.Points[point][axis];
                spot[3 + axis] = draft.Normals[point][axis] * NormalWorth;
            }
            spot[6] = draft.Openness[point] * OpennessWorth;
        }
        draft.Faces.ForEach(AddFace);
        var facesOfInk = draft.Faces.ToLookup(face => face.Ink);
        _care = [.. draft.Inks.Select((_, ink) => Care(facesOfInk[ink].Sum(Area)))];
    }

    /// <summary>
    /// The weight of an ink's borders.
    /// The smaller its area, the more they count, so that a small patch such as an eye stays round.
    /// </summary>
    private static double Care(float area) => Math.Clamp(0.6 / area, 1, 5);

    /// <summary>Makes it costly to move a border, by adding a plane that stands upright on the face along its first edge.</summary>
    public void AddWall(Face face)
    {
        Vector3 start = _draft.Points[face.A], along = _draft.Points[face.B] - start;
        var across = Vector3.Cross(along, Vector3.Cross(along, _draft.Points[face.C] - start));
        if (across.LengthSquared() < 1e-24f)
            return;
        across = Vector3.Normalize(across);
        Span<double> wall = stackalloc double[Terms];
        AddSquare(wall, [across.X, across.Y, across.Z, 0, 0, 0, 0], Spot(face.A), along.Length() * _care[face.Ink]);
        Add(face.A, wall);
        Add(face.B, wall);
    }

    /// <summary>The error of the point that is left when one slides onto the other.</summary>
    public double Cost(int from, int to) => Error(from, to) + _ownCosts[to];

    public void Merge(int from, int to)
    {
        _ownCosts[to] = Cost(from, to);
        Add(to, TermsOf(from));
    }

    private double Error(int owner, int at)
    {
        Span<double> spot = Spot(at), terms = TermsOf(owner);
        var sum = terms[^1];
        for (int row = 0, term = 0; row < Dimensions; row++)
        {
            var factor = terms[Terms - 1 - Dimensions + row];
            for (var column = row; column < Dimensions; column++)
                factor += terms[term++] * spot[column];
            sum += spot[row] * factor;
        }
        return sum;
    }

    /// <summary>The squared distance to a face's plane is that to a corner, less the squares along two directions in the plane.</summary>
    private void AddFace(Face face)
    {
        Span<double> first = stackalloc double[Dimensions], second = stackalloc double[Dimensions], plane = stackalloc double[Terms];
        var corner = Spot(face.A);
        Direction(corner, Spot(face.B), apartFrom: second, first);
        Direction(corner, Spot(face.C), apartFrom: first, second);
        var weight = Weight(face);
        for (int row = 0, term = 0; row < Dimensions; term += Dimensions - row++)
        {
            plane[term] = weight;
            plane[Terms - 1 - Dimensions + row] = -2 * weight * corner[row];
        }
        plane[^1] = weight * Dot(corner, corner);
        AddSquare(plane, first, corner, -weight);
        AddSquare(plane, second, corner, -weight);
        for (var i = 0; i < 3; i++)
            Add(face[i], plane);
    }

    /// <summary>
    /// A face weighs by the root of its area: by the area itself, small round parts such as cherries and eyes would turn into cubes.
    /// Faces that other parts close in weigh less.
    /// </summary>
    private double Weight(Face face)
    {
        var openness = MathF.Max(_draft.Openness[face.A], MathF.Max(_draft.Openness[face.B], _draft.Openness[face.C]));
        return 0.04 * Math.Sqrt(Area(face)) * (0.08 + 0.92 * openness * openness);
    }

    private float Area(Face face) =>
        Vector3.Cross(_draft.Points[face.B] - _draft.Points[face.A], _draft.Points[face.C] - _draft.Points[face.A]).Length() / 2;

    private static void Direction(Span<double> from, Span<double> to, Span<double> apartFrom, Span<double> result)
    {
        var shared = Dot(to, apartFrom) - Dot(from, apartFrom);
        for (var i = 0; i < Dimensions; i++)
            result[i] = to[i] - from[i] - shared * apartFrom[i];
        var scale = 1 / Math.Sqrt(Dot(result, result) + 1e-18);
        for (var i = 0; i < Dimensions; i++)
            result[i] *= scale;
    }

    /// <summary>Adds the weighted square of how far a spot lies from the origin along the direction.</summary>
    private static void AddSquare(Span<double> terms, ReadOnlySpan<double> direction, ReadOnlySpan<double> origin, double weight)
    {
        var offset = Dot(direction, origin);
        for (int row = 0, term = 0; row < Dimensions; row++)
        {
            var factor = weight * direction[row];
            terms[term++] += factor * direction[row];
            for (var column = row + 1; column < Dimensions; column++)
                terms[term++] += 2 * factor * direction[column];
            terms[Terms - 1 - Dimensions + row] -= 2 * factor * offset;
        }
        terms[^1] += weight * offset * offset;
    }

    private static double Dot(ReadOnlySpan<double> first, ReadOnlySpan<double> second)
    {
        var sum = 0.0;
        for (var i = 0; i < Dimensions; i++)
            sum += first[i] * second[i];
        return sum;
    }

    private void Add(int point, ReadOnlySpan<double> terms)
    {
        var own = TermsOf(point);
        for (var i = 0; i < Terms; i++)
            own[i] += terms[i];
    }

    private Span<double> Spot(int point) => _spots.AsSpan(point * Dimensions, Dimensions);

    private Span<double> TermsOf(int point) => _terms.AsSpan(point * Terms, Terms);
}
