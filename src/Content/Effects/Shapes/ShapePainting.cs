/*
 * Turns SVG path data and gradients into fills and strokes on a Skia canvas. The path and gradient
 * helpers work in a square from -1 to 1 with y pointing down, and their numbers are written in the
 * invariant culture, as a decimal comma would break the path data. Flood, Fill and Stroke all end
 * in Draw, which also disposes of the shader.
 */
using SkiaSharp;

namespace Vantrel.Content.Effects.Shapes;

/// <summary>The few strokes that particle shapes are made of.</summary>
internal static class ShapePainting
{
    public static SKColor Grey(float light, float alpha = 1) => new Color(light, light, light, alpha).ToSkia();

    /// <summary>A star's outline as path data, its first point up.</summary>
    public static string StarPath(int points, float outer, float inner)
    {
        // The corners alternate between the outer and inner radius, so five points need ten.
        // StarPath(5, 0.76f, 0.38f) begins with 0 -0.76 and then 0.223 -0.307.
        return "M" + string.Join(" L", Enumerable.Range(0, 2 * points).Select(Corner)) + "Z";

        string Corner(int corner)
        {
            // Corner 0 has sine 0 and cosine 1, and the minus before the cosine puts it at the
            // top, since y points down.
            var (sine, cosine) = MathF.SinCos(corner * MathF.PI / points);
            var radius = corner % 2 == 0 ? outer : inner;
            return FormattableString.Invariant($"{sine * radius:0.###} {-cosine * radius:0.###}");
        }
    }

    /// <summary>
    /// Starts at the leftmost point and uses two half circles, because an SVG arc that ends where
    /// it starts draws nothing.
    /// </summary>
    public static string CirclePath(float radius, float x = 0, float y = 0) =>
        FormattableString.Invariant($"M{x - radius} {y}a{radius} {radius} 0 1 0 {2 * radius} 0a{radius} {radius} 0 1 0 {-2 * radius} 0Z");

    /// <summary>
    /// Stops are given from the centre outwards. Clamping carries the first alpha inwards and the
    /// last one outwards, so a list that ends in zero leaves the corners of the square clear.
    /// </summary>
    public static SKShader Radial(params (float Radius, float Alpha)[] stops)
    {
        SKColor[] colors = [.. stops.Select(stop => Grey(1, stop.Alpha))];
        float[] radii = [.. stops.Select(stop => stop.Radius)];
        return SKShader.CreateRadialGradient(default, 1, colors, radii, SKShaderTileMode.Clamp);
    }

    /// <summary>White whose alpha goes through even steps from left to right.</summary>
    public static SKShader Across(params float[] alphas) =>
        SKShader.CreateLinearGradient(new(-1, 0), new(1, 0), [.. alphas.Select(alpha => Grey(1, alpha))], SKShaderTileMode.Clamp);

    /// <summary>Lit from the upper left, like everything in the game.</summary>
    public static SKShader Lit(float shadow) =>
        SKShader.CreateLinearGradient(new(-0.2f, -0.2f), new(0.6f, 0.9f), [Grey(1), Grey(shadow)], SKShaderTileMode.Clamp);

    extension(SKCanvas canvas)
    {
        // Covers just the square from -1 to 1, so the shader alone gives the shape.
        public void Flood(SKShader shader) => canvas.Fill("M-1 -1H1V1H-1Z", shader);

        // The growth comes from a stroke along the outline, of which half falls outside: 0.13
        // therefore becomes a width of 0.26.
        public void Fill(string pathData, SKColor color, float grownBy = 0) => canvas.Fill(pathData, SKShader.CreateColor(color), grownBy);

        /// <summary>Fills a path. <paramref name="grownBy"/> widens the shape on all sides, which also rounds its corners.</summary>
        public void Fill(string pathData, SKShader shader, float grownBy = 0) =>
            Draw(canvas, pathData, shader, grownBy > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill, 2 * grownBy);

        public void Stroke(string pathData, SKColor color, float width) =>
            Draw(canvas, pathData, SKShader.CreateColor(color), SKPaintStyle.Stroke, width);
    }

    /// <summary>
    /// Takes ownership of the shader, so callers must make a new one for each call and not use it
    /// afterwards.
    /// </summary>
    private static void Draw(SKCanvas canvas, string pathData, SKShader shader, SKPaintStyle style, float width)
    {
        using var path = SKPath.ParseSvgPathData(pathData);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = shader,
            Style = style,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
        shader.Dispose();
    }
}
