using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>Casts a figure: drafts it, thins it, turns it to its best side and brings it to size.</summary>
internal static class Foundry
{
    /// <summary>The scale at which a ball comes out about 1.1 world units across.</summary>
    private const float ItemScale = 0.57f;

    private const float LongestItem = 1.55f;
    private const float CloseUpFineness = 1.5f;

    /// <summary>How many times as many triangles a graphics card draws, but for close-ups, which have enough.</summary>
    private const int FineFactor = 4;

    public static Casting Cast(Recipe recipe, int mostTriangles, bool forCard)
    {
        var figure = recipe.Sculpt();
        var draft = Drafter.Draw(figure, mostTriangles > Recipe.PileTriangles ? CloseUpFineness : 1);
        var simplifier = new Simplifier(draft);
        var corners = CornersOf(simplifier.Thin(mostTriangles));
        var roughCorners = CornersOf(simplifier.Thin((int)(mostTriangles * recipe.RoughShare)));
        var turn = figure.Pose * Matrix4x4.CreateScale(1, 1, -1);
        var toWorld = turn * (figure.FixedScale is { } scale ? Matrix4x4.CreateScale(scale) : ToItemSize(draft, turn, figure.Size));

        // The rough mesh's vertices come first, so that they lie together in the processor's cache when it is drawn.
        var distinct = roughCorners.Union(corners).ToArray();
        var mesh = new Mesh(recipe.Name, Vertices(distinct), Numbers(corners, distinct))
        {
            RoughTriangles = Numbers(roughCorners, distinct),
            Fine = forCard && mostTriangles < Recipe.CloseUpTriangles ? Fine() : null,
        };
        return new(mesh, Hulls.Of([.. mesh.Vertices.Select(vertex => vertex.Position)], mesh.Triangles, Inside(figure, toWorld)));

        Mesh Fine()
        {
            // It takes a simplifier of its own: one that paused here on its way would thin the toy itself to other triangles.
            var fineCorners = CornersOf(new Simplifier(draft).Thin(FineFactor * mostTriangles));
            var fineDistinct = fineCorners.Distinct().ToArray();
            return new(recipe.Name, Vertices(fineDistinct), Numbers(fineCorners, fineDistinct));
        }

        Vertex[] Vertices((int Point, int Ink)[] distinct) => Array.ConvertAll(distinct, corner => new Vertex(
            Vector3.Transform(draft.Points[corner.Point], toWorld), Vector3.TransformNormal(draft.Normals[corner.Point], turn),
            draft.Inks[corner.Ink].At(draft.Points[corner.Point]), draft.Openness[corner.Point]));
    }

    /// <summary>A point on a border of paint becomes one vertex for each ink. Mirroring z turns the faces over, hence A, C, B.</summary>
    private static (int Point, int Ink)[] CornersOf(List<Face> faces) =>
        [.. faces.SelectMany(face => new[] { (face.A, face.Ink), (face.C, face.Ink), (face.B, face.Ink) })];

    private static ushort[] Numbers((int Point, int Ink)[] corners, (int Point, int Ink)[] distinct)
    {
        var numbers = distinct.Index().ToDictionary(corner => corner.Item, corner => (ushort)corner.Index);
        return Array.ConvertAll(corners, corner => numbers[corner]);
    }

    /// <summary>Centres the item and gives it the bulk of all the others, so that long ones are longer but not larger.</summary>
    private static Matrix4x4 ToItemSize(Draft draft, Matrix4x4 turn, float size)
    {
        var turned = draft.Points.ConvertAll(point => Vector3.Transform(point, turn));
        Vector3 low = turned.Aggregate(Vector3.Min), high = turned.Aggregate(Vector3.Max), half = (high - low) / 2;
        var drawn = (draft.Points.Aggregate(Vector3.Max) - draft.Points.Aggregate(Vector3.Min)) / 2;
        var bulk = 0.5f * Longest(drawn) + 0.55f * MathF.Cbrt(drawn.X * drawn.Y * drawn.Z);
        var scale = MathF.Min(ItemScale * size / bulk, LongestItem / 2 / Longest(half));
        return Matrix4x4.CreateTranslation(-low - half) * Matrix4x4.CreateScale(scale);
    }

    private static float Longest(Vector3 sides) => MathF.Max(sides.X, MathF.Max(sides.Y, sides.Z));

    private static Func<Vector3, bool> Inside(Figure figure, Matrix4x4 toWorld)
    {
        Matrix4x4.Invert(toWorld, out var toDrawing);
        return point => figure.Parts.Any(part => part.Shape(Vector3.Transform(point, toDrawing)) < 0);
    }
}
