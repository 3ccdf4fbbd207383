using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Content.Effects;

/// <summary>The cover between two scenes: a dark sheet whose round, gold-edged opening closes on the centre of the view.</summary>
public sealed class TransitionCover : Graphic
{
    private const float CloseSeconds = 0.22f, ClosedSeconds = 0.02f, OpenSeconds = 0.35f;
    private const float EdgeWidth = 16, Softness = 2;
    private const int Segments = 96;

    // Half the view's diagonal and a little more, so that the open cover draws nothing.
    private const float FullRadius = 1110;

    private static readonly Color _sheet = Color.Hex(0x2E1A5E), _gold = Color.Hex(0xFFD84A), _darkGold = Color.Hex(0xF09A14);

    /// <summary>From 0, closed, to 1, out of sight.</summary>
    public float Opening { get; set; }

    /// <summary>
    /// Turns a node into a closed cover above all views.
    /// Its state "Enter" closes it and "Exit" opens it, even while the game's time is stopped. "Enter" ends when the cover has been
    /// closed for a moment; then the scene may change.
    /// </summary>
    public static StatePlayer Build(Node node)
    {
        node.Add(new Canvas { Pass = DrawPass.Transition, CatchesTaps = false });
        node.Add(new TransitionCover());
        return node.Add(new StatePlayer
        {
            Unscaled = true,
            States =
            [
                new Timeline("Enter", CloseSeconds + ClosedSeconds)
                    .Number<TransitionCover>(SetOpening, (0, 1), (CloseSeconds, 0, Ease.InOutSine)),
                new Timeline("Exit", OpenSeconds).Number<TransitionCover>(SetOpening, (0, 0), (OpenSeconds, 1, Ease.InSine)),
            ],
        });
    }

    private static void SetOpening(TransitionCover cover, float opening) => cover.Opening = opening;

    protected override void Paint(Brush brush, in Appearance appearance)
    {
        if (Opening >= 1)
            return;
        var hole = Opening * FullRadius;
        var edge = Math.Min(EdgeWidth, hole);
        PaintRing(brush, appearance, (hole + edge, _sheet), (FullRadius + 2 * EdgeWidth, _sheet));
        if (hole <= 0)
            return;
        PaintRing(brush, appearance, (hole + edge, _darkGold), (hole + edge + Softness, _sheet));
        PaintRing(brush, appearance, (hole, _gold), (hole + edge, _darkGold));
        PaintRing(brush, appearance, (Math.Max(0, hole - Softness), _gold.WithAlpha(0)), (hole, _gold));
    }

    private static void PaintRing(
        Brush brush, in Appearance appearance, (float Radius, Color Color) inner, (float Radius, Color Color) outer)
    {
        var toScreen = appearance.ToScreen;
        for (var segment = 0; segment < Segments; segment++)
            brush.Quad(default, At(segment, inner), At(segment, outer), At(segment + 1, outer), At(segment + 1, inner));

        Corner At(int segment, (float Radius, Color Color) circle)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (segment % Segments) / Segments);
            return new Corner(Vector2.Transform(new Vector2(cosine, sine) * circle.Radius, toScreen), default, circle.Color);
        }
    }
}
