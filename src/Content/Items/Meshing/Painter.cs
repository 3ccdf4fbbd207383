/*
 * Gives the triangles inside a region a new ink, in two passes over the draft's faces. Refine
 * first halves edges where the border bends, then Split cuts the triangles that the border
 * crosses. Both passes look up new points by edge, so that neighbouring triangles share them and
 * no cracks open. A painter serves one coat, and its distances must stay in step with the draft's
 * points.
 */
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>
/// Puts one coat of paint on a surface.
/// Triangles are cut along the region's border, which keeps it crisp on a coarse mesh.
/// </summary>
internal sealed class Painter(Draft draft, Shape surface, Shape region, int ink)
{
    private const float ShortestRefined = 0.03f, Straight = 0.004f, LongestPull = 0.02f, OnTheBorder = 0.003f;

    /// <summary>
    /// Holds one entry per draft point under the same number, negative inside the region.
    /// </summary>
    private readonly List<float> _distances = [.. draft.Points.Select(point => region(point))];
    private readonly Dictionary<long, int> _pointOnEdge = [];

    public void Paint()
    {
        // Refine halves only edges between points that existed before it, which ends its
        // recursion: a triangle becomes four at most.
        var coarsePoints = draft.Points.Count;
        Rebuild(face => Refine(face, coarsePoints));
        Rebuild(Split);
    }

    private void Rebuild(Action<Face> add)
    {
        var faces = draft.Faces;
        draft.Faces = new(faces.Count + faces.Count / 4);
        // The passes store different things under the same key, midpoints or -1 in the first and
        // border crossings in the second, so nothing may carry over.
        _pointOnEdge.Clear();
        faces.ForEach(add);
    }

    /// <summary>
    /// Halves the edges near which the paint's border bends.
    /// Otherwise glints and thin lines would slip between the points.
    /// </summary>
    private void Refine(Face face, int coarsePoints)
    {
        for (var corner = 0; corner < 3; corner++)
        {
            var (a, b, c, own) = face.From(corner);
            if (a >= coarsePoints || b >= coarsePoints || Middle(a, b) is not (>= 0 and var middle))
                continue;
            Refine(new(a, middle, c, own), coarsePoints);
            Refine(new(middle, b, c, own), coarsePoints);
            return;
        }
        draft.Faces.Add(face);
    }

    private int Middle(int a, int b)
    {
        var length = Vector3.Distance(draft.Points[a], draft.Points[b]);
        // A border crossing the edge would keep the sum of both distances within its length. With
        // length 0.05 and distances of 0.04 each, 0.08 exceeds 0.06 and the edge is left whole.
        if (length < ShortestRefined || MathF.Abs(_distances[a]) + MathF.Abs(_distances[b]) > length * 1.2f)
            return -1;
        if (_pointOnEdge.TryGetValue(Edge(a, b), out var known))
            return known;
        var middle = (draft.Points[a] + draft.Points[b]) / 2;
        // Along a straight border the distance at the middle is the mean of those at the ends, so
        // a deviation means a bend.
        var bends = MathF.Abs(region(middle) - (_distances[a] + _distances[b]) / 2) > Straight;
        return _pointOnEdge[Edge(a, b)] = bends ? AddPoint(middle) : -1;
    }

    private void Split(Face face)
    {
        bool a = Covers(face.A), b = Covers(face.B), c = Covers(face.C);
        // If the corners disagree, exactly one stands alone. From brings it to the front without
        // changing the winding.
        if (a == b && b == c)
            draft.Faces.Add(a ? face with { Ink = ink } : face);
        else
            CutOffFirstCorner(face.From(b == c ? 0 : c == a ? 1 : 2));
    }

    private bool Covers(int point) => _distances[point] < 0;

    private void CutOffFirstCorner(Face face)
    {
        var (tipInk, restInk) = Covers(face.A) ? (ink, face.Ink) : (face.Ink, ink);
        int towardsB = Crossing(face.A, face.B), towardsC = Crossing(face.A, face.C);
        // A crossing may be a corner itself, which makes some of these three triangles empty. If
        // towardsB is A, the tip vanishes and the other two fill the face.
        AddUnlessEmpty(new(face.A, towardsB, towardsC, tipInk));
        AddUnlessEmpty(new(towardsB, face.B, face.C, restInk));
        AddUnlessEmpty(new(towardsB, face.C, towardsC, restInk));
    }

    private void AddUnlessEmpty(Face face)
    {
        if (face.A != face.B && face.B != face.C && face.C != face.A)
            draft.Faces.Add(face);
    }

    /// <summary>
    /// Equal distances are decided by point number, so both triangles at an edge choose the same
    /// end whichever way they run it.
    /// </summary>
    private int Crossing(int a, int b)
    {
        // Where two coats share a border, cutting again would leave slivers that cannot be thinned.
        var nearer = (MathF.Abs(_distances[a]), a).CompareTo((MathF.Abs(_distances[b]), b)) < 0 ? a : b;
        if (MathF.Abs(_distances[nearer]) < OnTheBorder)
            return nearer;
        if (_pointOnEdge.TryGetValue(Edge(a, b), out var known))
            return known;
        float from = _distances[a], to = _distances[b], share = from / (from - to);
        // The first guess assumes a straight border. A second secant step corrects it for a curved one.
        var there = region(Vector3.Lerp(draft.Points[a], draft.Points[b], share));
        // The second step searches the side where the sign still changes. With ends -0.01 and 0.03
        // the first share is 0.25; if -0.002 is found there, the share becomes about 0.297.
        share = there < 0 == from < 0 ? share + (1 - share) * there / (there - to) : share * from / (from - there);
        return _pointOnEdge[Edge(a, b)] = AddPoint(Vector3.Lerp(draft.Points[a], draft.Points[b], Math.Clamp(share, 0.02f, 0.98f)));
    }

    private int AddPoint(Vector3 near)
    {
        var point = surface.Pull(near, LongestPull);
        // The distance is measured after the pull, since the pull may shift the point relative to
        // the border.
        _distances.Add(region(point));
        return draft.Add(point);
    }

    /// <summary>
    /// The key ignores direction: 2 and 5 give 2000011 either way. It is unique as long as point
    /// numbers stay below 1,000,003.
    /// </summary>
    private static long Edge(int a, int b) => Math.Min(a, b) * 1_000_003L + Math.Max(a, b);
}
