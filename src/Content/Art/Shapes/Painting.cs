using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>The few strokes that all parts of the interface are painted with. Here y runs down.</summary>
public static class Painting
{
    /// <summary>The width of the ink outline around every solid.</summary>
    public const float Outline = 6;

    public static SKRect Whole(Vector2 size) => new(0, 0, size.X, size.Y);

    public static SKPaint Fill(Color color) => new() { IsAntialias = true, Color = color.ToSkia() };

    public static SKPaint Stroke(Color color, float width, bool filled = false) => new()
    {
        IsAntialias = true,
        Color = color.ToSkia(),
        Style = filled ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    public static SKPath Polygon(IEnumerable<Vector2> corners)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. corners.Select(corner => new SKPoint(corner.X, corner.Y))], close: true);
        return path.Detach();
    }

    /// <summary>The point at an angle, counted clockwise in turns from the top.</summary>
    public static Vector2 Towards(float turns, float distance) =>
        distance * new Vector2(MathF.Sin(turns * MathF.Tau), -MathF.Cos(turns * MathF.Tau));

    public static SKRect Grown(this SKRect area, float margin) => SKRect.Inflate(area, margin, margin);

    extension(SKPaint paint)
    {
        /// <summary>Gives the paint a vertical gradient through the colours, from one height down to another.</summary>
        public SKPaint Down(float top, float bottom, params Color[] colors)
        {
            SKColor[] stops = [.. colors.Select(color => color.ToSkia())];
            using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), stops, SKShaderTileMode.Clamp);
            paint.Color = SKColors.White;
            paint.Shader = shader;
            return paint;
        }

        /// <summary>Gives the paint a radial gradient through the colours, from a point outwards.</summary>
        public SKPaint Outwards(Vector2 center, float radius, params Color[] colors)
        {
            SKColor[] stops = [.. colors.Select(color => color.ToSkia())];
            using var shader = SKShader.CreateRadialGradient(new(center.X, center.Y), radius, stops, SKShaderTileMode.Clamp);
            paint.Color = SKColors.White;
            paint.Shader = shader;
            return paint;
        }

        public SKPaint Soft(float blur)
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            paint.MaskFilter = filter;
            return paint;
        }
    }

    extension(SKCanvas canvas)
    {
        /// <summary>Draws a rounded rectangle and disposes of the paint.</summary>
        public void Draw(SKRect area, float radius, SKPaint paint)
        {
            using (paint)
                canvas.DrawRoundRect(area, radius, radius, paint);
        }

        /// <summary>Draws a path, moved down by <paramref name="drop"/>, and disposes of the paint.</summary>
        public void Draw(SKPath path, SKPaint paint, float drop = 0)
        {
            canvas.Translate(0, drop);
            using (paint)
                canvas.DrawPath(path, paint);
            canvas.Translate(0, -drop);
        }

        public void Box(SKRect area, float radius, Color color) => canvas.Draw(area, radius, Fill(color));

        public void Box(SKRect area, float radius, Color top, Color bottom) =>
            canvas.Draw(area, radius, Fill(top).Down(area.Top, area.Bottom, top, bottom));

        public void InkAround(SKRect area, float radius, float width = Outline) =>
            canvas.Box(area.Grown(width), radius + width, Palette.Ink);

        /// <summary>Keeps what is drawn inside a rounded rectangle, until the result is disposed.</summary>
        public IDisposable Inside(SKRect area, float radius)
        {
            var restore = new SKAutoCanvasRestore(canvas);
            using var shape = new SKRoundRect(area, radius);
            canvas.ClipRoundRect(shape, antialias: true);
            return restore;
        }

        /// <summary>The light that catches the upper rim of a face and fades on the way down.</summary>
        public void Rim(SKRect face, float radius, float width, float reach)
        {
            var light = Stroke(Color.White, 2 * width).Down(face.Top, face.Top + reach, Palette.White(0.76f), Palette.White(0));
            using (canvas.Inside(face, radius))
                canvas.Draw(face, radius, light);
        }

        /// <summary>The arc and dot at the upper left that every raised part carries.</summary>
        public void Gleam(SKRect face, float radius, float width)
        {
            var inset = width * 1.9f;
            var diameter = 2 * Math.Max(radius - inset, width * 1.2f);
            var circle = SKRect.Create(face.Left + inset, face.Top + inset, diameter, diameter);
            using var pen = Stroke(Palette.White(0.85f), width);
            canvas.DrawArc(circle, 192, 62, false, pen);
            pen.Style = SKPaintStyle.Fill;
            canvas.DrawCircle(circle.MidX + width * 1.1f, circle.Top, width / 2, pen);
        }
    }
}
