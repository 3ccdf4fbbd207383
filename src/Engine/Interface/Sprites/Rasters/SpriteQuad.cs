namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>
/// A texture laid over an area of a graphic's own space. <paramref name="Body"/> is the sprite's rectangle and
/// <paramref name="Covered"/> includes its overhang. Where ends are given, only the column between them is stretched.
/// </summary>
internal readonly record struct SpriteQuad(
    Texture? Texture,
    Area Body,
    Area Covered,
    Appearance Appearance,
    SpriteQuad.End Left = default,
    SpriteQuad.End Right = default)
{
    private const float SharpTolerance = 0.002f;

    /// <summary>An end that keeps its shape: its width in the graphic's space, and as a share of the texture.</summary>
    internal readonly record struct End(float Width, float Share);

    public static SpriteQuad Plain(Area area, in Appearance appearance) => new(null, area, area, appearance);

    public static SpriteQuad Of(Raster raster, Area body, float endWidth, in Appearance appearance)
    {
        var size = raster.Key.Size;
        var over = raster.Overhang;
        var stretch = body.Size / size;
        if (endWidth > 0)
            stretch.X = Math.Min(stretch.Y, body.Width / (2 * endWidth));

        var covered = body.Grown(new Edges(over.Left * stretch.X, over.Top * stretch.Y, over.Right * stretch.X, over.Bottom * stretch.Y));
        var quad = new SpriteQuad(raster.Texture, body, covered, OnWholePixels(appearance, body, raster.Key.Scale * Vector2.One / stretch));
        End EndWith(float overhang) => new((overhang + endWidth) * stretch.X, (overhang + endWidth) / (size.X + over.Total.X));
        return endWidth > 0 ? quad with { Left = EndWith(over.Left), Right = EndWith(over.Right) } : quad;
    }

    /// <summary>A texture that is shown upright and pixel for pixel stays sharp only if it starts on a whole one.</summary>
    private static Appearance OnWholePixels(Appearance appearance, Area body, Vector2 density)
    {
        var toScreen = appearance.ToScreen;
        var stretch = new Vector2(toScreen.M11, toScreen.M22) / density;
        if (Vector2.Distance(stretch, Vector2.One) > SharpTolerance || Math.Abs(toScreen.M12) > 1e-4f)
            return appearance;

        // Corners often lie on exactly half a pixel. The small bias keeps rounding errors from making them flicker between two pixels.
        var corner = Vector2.Transform(body.At(Vector2.UnitY), toScreen);
        toScreen.Translation += Vector2.Round(corner + new Vector2(0.01f)) - corner;
        return appearance with { ToScreen = toScreen };
    }

    public void Paint(Brush brush, Paint paint, FillMethod method = FillMethod.Horizontal, float fill = 1)
    {
        paint = paint with { Texture = Texture };
        if (fill >= 1)
            PaintColumns(brush, paint, Covered);
        else if (method == FillMethod.Radial)
            PaintSector(brush, paint, fill * MathF.Tau);
        else if (method == FillMethod.Horizontal)
            PaintColumns(brush, paint, Covered with { Max = Covered.Max with { X = Body.At(new(fill)).X } });
        else
            PaintColumns(brush, paint, Covered with { Max = Covered.Max with { Y = Body.At(new(fill)).Y } });
    }

    private void PaintColumns(Brush brush, in Paint paint, Area shown)
    {
        ReadOnlySpan<float> edges = [Covered.Min.X, Covered.Min.X + Left.Width, Covered.Max.X - Right.Width, Covered.Max.X];
        ReadOnlySpan<float> shares = [0, Left.Share, 1 - Right.Share, 1];
        for (var i = 0; i < 3; i++)
        {
            var column = shown.Intersect(new Area(edges[i], Covered.Min.Y, edges[i + 1], Covered.Max.Y));
            if (column.IsEmpty)
                continue;
            var right = float.Lerp(shares[i], shares[i + 1], column.Width / (edges[i + 1] - edges[i]));
            Appearance.Rectangle(brush, paint, column, new Area(shares[i], 1 - column.Height / Covered.Height, right, 1));
        }
    }

    private void PaintSector(Brush brush, in Paint paint, float angle)
    {
        // Eighths of a turn end at the corners and the middles of the sides, so each is one triangle.
        const float Eighth = MathF.Tau / 8;
        for (var from = 0f; from < angle; from += Eighth)
            brush.Triangle(paint, CornerAt(Body.Center), CornerAt(Rim(from)), CornerAt(Rim(Math.Min(from + Eighth, angle))));
    }

    private Vector2 Rim(float angle)
    {
        var (x, y) = MathF.SinCos(angle);
        var reach = Vector2.Min(Covered.Max - Body.Center, Body.Center - Covered.Min);
        return Body.Center + reach * new Vector2(x, y) / Math.Max(Math.Abs(x), Math.Abs(y));
    }

    private Corner CornerAt(Vector2 local)
    {
        var share = (local - Covered.Min) / Covered.Size;
        return Appearance.Corner(local, share with { Y = 1 - share.Y });
    }
}
