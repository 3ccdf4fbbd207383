namespace Vantrel.Engine.Drawing.Painting;

/// <summary>A corner of a flat shape: a screen point (y up), a place in the texture (v is 0 in its top row) and a tint.</summary>
public readonly record struct Corner(Vector2 Position, Vector2 Uv, Color Color);

/// <summary>What a shape is painted with.</summary>
/// <param name="Texture">Null paints the plain tint.</param>
/// <param name="Shine">From 0, paint that covers what lies below, to 1, light that is added to it.</param>
/// <param name="Fill">Replaces the texture's colours, keeping its outline; the alpha says how far, from 0 to 1.</param>
public readonly record struct Paint(Texture? Texture, float Shine = 0, Color Fill = default);

/// <summary>Adds flat shapes to a frame, each over the ones before. Shapes may be wound either way.</summary>
public sealed class Brush(DrawList list)
{
    /// <summary>Nothing is painted outside it. Every painter starts with the whole view.</summary>
    public Area Clip { get; set; }

    /// <summary>Paints an upright rectangle of the screen with a part of the texture, whose Min is its upper left corner.</summary>
    public void Rectangle(in Paint paint, Area screen, Area uv, Color color) => Quad(
        paint,
        new(screen.Min, new(uv.Min.X, uv.Max.Y), color),
        new(new(screen.Max.X, screen.Min.Y), uv.Max, color),
        new(screen.Max, new(uv.Max.X, uv.Min.Y), color),
        new(new(screen.Min.X, screen.Max.Y), uv.Min, color));

    /// <summary>Paints four corners given in order round the shape.</summary>
    public void Quad(in Paint paint, in Corner a, in Corner b, in Corner c, in Corner d)
    {
        Triangle(paint, a, b, c);
        Triangle(paint, a, c, d);
    }

    public void Triangle(in Paint paint, in Corner a, in Corner b, in Corner c)
    {
        var reach = new Area(
            Vector2.Min(a.Position, Vector2.Min(b.Position, c.Position)),
            Vector2.Max(a.Position, Vector2.Max(b.Position, c.Position)));
        if (a.Color.A + b.Color.A + c.Color.A > 0 && reach.Overlaps(Clip))
            list.AddTriangle(paint.Texture ?? Texture.White, Clip, Pack(paint, a), Pack(paint, b), Pack(paint, c));
    }

    private static FlatVertex Pack(in Paint paint, in Corner corner)
    {
        var tint = corner.Color;
        var fill = paint.Fill;
        var alpha = Math.Clamp(tint.A, 0, 1);

        // The tint is multiplied by its alpha, so lowering only the alpha turns covering paint into added light.
        // Both then need the same blend mode, and can share a batch.
        var premultiplied = new Vector4(new Vector3(tint.R, tint.G, tint.B) * alpha, alpha * (1 - paint.Shine));
        return new(corner.Position, corner.Uv, FlatVertex.Bytes(premultiplied), FlatVertex.Bytes(new(fill.R, fill.G, fill.B, fill.A)));
    }
}
