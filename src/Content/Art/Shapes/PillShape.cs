using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>The dark, half transparent ground of a counter.</summary>
public sealed record PillShape(float Opacity = 0.62f) : SlicedShape
{
    /// <summary>
    /// An opaque pill, for grounds that must not show through: a dialog's cream would look grey, and the shop's awning is striped.
    /// </summary>
    public static PillShape Solid { get; } = new(1);

    public override Edges Overhang(Vector2 size) => new(3);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = Painting.Whole(size);
        var radius = size.Y / 2;
        canvas.Box(whole, radius, Palette.Dusk.WithAlpha(Opacity));
        using (canvas.Inside(whole, radius))
            canvas.Draw(whole, radius, Painting.Stroke(Color.Black, 10).Down(0, radius, Color.Black.WithAlpha(0.35f), Color.Clear));
        canvas.Draw(whole, radius, Painting.Stroke(Color.White, 3).Down(radius, size.Y, Palette.White(0), Palette.White(0.12f)));
    }

    protected override float Ends(float height) => height / 2;
}
