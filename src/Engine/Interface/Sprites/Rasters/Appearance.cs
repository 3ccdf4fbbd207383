namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>
/// How a graphic appears in this frame: the way from its own space to screen points, and its colour faded by the groups above.
/// </summary>
public readonly record struct Appearance(Matrix3x2 ToScreen, Color Tint)
{
    /// <summary>Pixels for one unit of the graphic's own space, on each axis.</summary>
    public Vector2 Scale => new(ToScreen.X.Length(), ToScreen.Y.Length());

    public Corner Corner(Vector2 local, Vector2 uv) => new(Vector2.Transform(local, ToScreen), uv, Tint);

    /// <summary>Paints a rectangle of the graphic's own space with a part of a texture, whose Min is its upper left corner.</summary>
    public void Rectangle(Brush brush, in Paint paint, Area local, Area uv) => brush.Quad(
        paint,
        Corner(local.Min, new Vector2(uv.Min.X, uv.Max.Y)),
        Corner(new Vector2(local.Max.X, local.Min.Y), uv.Max),
        Corner(local.Max, new Vector2(uv.Max.X, uv.Min.Y)),
        Corner(new Vector2(local.Min.X, local.Max.Y), uv.Min));
}
