using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>Turns a figure into one fine, painted and shaded surface, without the faces that are sunk in other parts.</summary>
internal static class Drafter
{
    private const float FinestCell = 0.025f, CoarsestCell = 0.065f, CellsAcross = 16, SunkDepth = 0.02f;

    /// <summary>A fineness of 2 halves the cells of the grid.</summary>
    public static Draft Draw(Figure figure, float fineness)
    {
        var whole = new Draft();
        var everything = Solids.All([.. figure.Parts.Select(part => part.Shape)]);
        foreach (var part in figure.Parts)
        {
            var others = Solids.All([_ => 1, .. figure.Parts.Where(other => other != part).Select(other => other.Shape)]);
            Append(whole, part.Facets is { } planes ? FacetCutter.Cut(planes, part.Coats.Count) : Draw(part, others, fineness));
            whole.Inks.AddRange(part.Coats.Select(coat => coat.Ink));
            // A faceted part gets no shade: it has so few corners that the shade of one would spread over whole facets.
            for (var i = whole.Openness.Count; i < whole.Points.Count; i++)
                whole.Openness.Add(part.Facets is null ? Openness(everything, whole.Points[i], whole.Normals[i]) : 1);
        }
        return whole;
    }

    private static Draft Draw(Part part, Shape others, float fineness)
    {
        var extent = new Extent(part.Shape);
        var cell = Math.Clamp(MathF.Min(extent.Longest / CellsAcross, extent.Depth * 0.8f), FinestCell, CoarsestCell) / fineness;
        var draft = SurfaceNet.Of(part.Shape, extent, cell);
        var sunk = draft.Points.ConvertAll(point => others(point) < -SunkDepth);
        draft.Faces.RemoveAll(face => sunk[face.A] && sunk[face.B] && sunk[face.C]);
        for (var coat = 1; coat < part.Coats.Count; coat++)
            new Painter(draft, part.Shape, part.Coats[coat].Region, coat).Paint();
        draft.Normals.AddRange(draft.Points.Select(point => part.Shape.Normal(point, cell / 2)));
        return draft;
    }

    private static void Append(Draft whole, Draft piece)
    {
        var numbers = new int?[piece.Points.Count];
        foreach (var (a, b, c, ink) in piece.Faces)
            whole.Faces.Add(new(Number(a), Number(b), Number(c), whole.Inks.Count + ink));

        int Number(int point)
        {
            if (numbers[point] is null)
                whole.Normals.Add(piece.Normals[point]);
            return numbers[point] ??= whole.Add(piece.Points[point]);
        }
    }

    /// <summary>Samples a few points out along the normal. The closer other surfaces are to them, the darker the point is.</summary>
    private static float Openness(Shape everything, Vector3 point, Vector3 normal)
    {
        var darkness = 0f;
        for (float height = 0.06f, weight = 1; height < 0.4f; height *= 2.3f, weight *= 0.7f)
            darkness += weight * MathF.Max(height - everything(point + normal * height), 0) / height;
        return Math.Clamp(1 - darkness * 0.45f, 0, 1);
    }
}
