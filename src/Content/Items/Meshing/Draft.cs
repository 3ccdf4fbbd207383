using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Meshing;

/// <summary>A triangle under construction, with the number of its ink.</summary>
internal readonly record struct Face(int A, int B, int C, int Ink)
{
    public int this[int corner] => (corner % 3) switch { 0 => A, 1 => B, _ => C };

    public bool Has(int point) => A == point || B == point || C == point;

    public Face Replace(int from, int to) => new(A == from ? to : A, B == from ? to : B, C == from ? to : C, Ink);

    /// <summary>The same triangle, beginning at another corner.</summary>
    public Face From(int corner) => new(this[corner], this[corner + 1], this[corner + 2], Ink);
}

/// <summary>A surface under construction.</summary>
internal sealed class Draft
{
    public List<Vector3> Points { get; } = [];

    public List<Vector3> Normals { get; } = [];

    /// <summary>For each point: 1 under open sky, 0 where other parts close in.</summary>
    public List<float> Openness { get; } = [];

    public List<Face> Faces { get; set; } = [];

    public List<Ink> Inks { get; } = [];

    public int Add(Vector3 point)
    {
        Points.Add(point);
        return Points.Count - 1;
    }
}
