/*
 * Paints a dialog's frame back to front, from shadow, ink and lower edge to the glossy face and at
 * last the sheet, so the order of the calls decides what stays visible.
 */
using SkiaSharp;

namespace Vantrel.Content.Art.Shapes;

/// <summary>The frame of a dialog or an offer, with a cream sheet below its head.</summary>
public sealed record PanelShape(Tone Tone, float Head = PanelShape.TitleHead, float Radius = 64, bool Gleams = true) : SlicedShape
{
    public const float TitleHead = 132;
    public const float Border = 24;
    public const float LowerEdge = 18;

    /// <summary>
    /// Room for the shadow, whose blur reaches about 3 * 22 = 66 units. It is inset by 10 and
    /// lowered by 34, which needs 56 at the sides, 32 above and 100 below; 4 more are kept spare.
    /// </summary>
    public override Edges Overhang(Vector2 size) => new(60, 36, 60, 104);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = Painting.Whole(size);
        canvas.Draw(SKRect.Create(10, 34, size.X - 20, size.Y), Radius, Painting.Fill(Color.Hex(0x140A38, 0.55f)).Soft(22));
        canvas.InkAround(whole, Radius, 7);
        canvas.Box(whole, Radius, Tone.Edge);

        var face = whole with { Bottom = size.Y - LowerEdge };
        canvas.Box(face, Radius, Tone.Top, Tone.Bottom);
        canvas.Rim(face, Radius, 5, 200);
        if (Gleams)
            canvas.Gleam(face, Radius, 9);

        // The negative margin shrinks the face by the border, so the sheet ends 18 + 24 = 42 above
        // the bottom; its top is then set by the head alone.
        var sheet = face.Grown(-Border) with { Top = Head };
        canvas.Box(sheet with { Top = Head - 5 }, Radius - 20, Tone.Edge.WithAlpha(0.75f));
        canvas.Box(sheet, Radius - 20, Palette.SheetTop, Palette.SheetBottom);
    }

    protected override float Ends(float height) => Radius + 80;
}
