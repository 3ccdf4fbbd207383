/*
 * Paints a button as stacked layers, from shadow and ink up to the face and its light, where the
 * strip of edge colour left bare below the face gives the look of depth.
 */
using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>The glossy solid of a button. Radius and lower edge follow the height unless they are given.</summary>
public sealed record PlateShape(Tone Tone, float? Radius = null, float? Edge = null, bool Gleams = true) : SlicedShape
{
    /// <summary>The share of the lower edge by which a pressed face sinks.</summary>
    public const float Sink = 0.6f;

    public bool Pressed { get; init; }

    /// <summary>
    /// A tenth of the height, kept within 8 to 16: height 60 gives 8, 120 gives 12 and 200 gives
    /// 16. An edge that is given is not clamped.
    /// </summary>
    public float EdgeAt(float height) => Edge ?? Math.Clamp(height * 0.1f, 8, 16);

    public override Edges Overhang(Vector2 size) => new(20, 14, 20, 40);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = Painting.Whole(size);
        var radius = RadiusAt(size.Y);
        var edge = EdgeAt(size.Y);
        canvas.Draw(SKRect.Create(4, edge, size.X - 8, size.Y + 2), radius, Painting.Fill(Palette.Ink.WithAlpha(0.38f)).Soft(7));
        canvas.InkAround(whole, radius);
        canvas.Box(whole, radius, Tone.Edge);

        // A pressed face keeps its height and only moves: at height 120 with the derived edge of
        // 12 it sinks by 7.2, and 4.8 of the edge stay visible.
        var face = SKRect.Create(0, Pressed ? edge * Sink : 0, size.X, size.Y - edge);
        canvas.Box(face, radius, Tone.Top, Tone.Bottom);
        canvas.Draw(face, radius, Painting.Fill(Color.White).Down(face.Top, face.MidY, Palette.White(0.14f), Palette.White(0)));
        canvas.Rim(face, radius, 3.5f, face.Height * 0.6f);
        if (Gleams)
            canvas.Gleam(face, radius, Math.Clamp(size.Y * 0.06f, 4, 10));
    }

    protected override float Ends(float height) => RadiusAt(height) + 28;

    private float RadiusAt(float height) => Radius ?? Math.Min(height * 0.36f, 52);
}
