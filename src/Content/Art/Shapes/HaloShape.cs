using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>A soft white patch to be tinted: a shadow on the ground, or a glow behind a reward.</summary>
public sealed record HaloShape(float Radius, float Blur) : SlicedShape
{
    public override Edges Overhang(Vector2 size) => new(3 * Blur);

    public override void Paint(SKCanvas canvas, Vector2 size) =>
        canvas.Draw(Painting.Whole(size), Radius, Painting.Fill(Color.White).Soft(Blur));

    protected override float Ends(float height) => Radius + 3 * Blur;
}
