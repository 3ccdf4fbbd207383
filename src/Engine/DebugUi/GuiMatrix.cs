namespace Vantrel.Engine.DebugUi;

/// <summary>Converts design units to pixels of the view. Both count from the upper left corner.</summary>
public readonly record struct GuiMatrix(float Scale, Vector2 Offset)
{
    /// <summary>To a screen point, whose y runs up.</summary>
    public Vector2 ToScreen(Vector2 design) => Flipped(design * Scale + Offset);

    public Vector2 ToDesign(Vector2 screen) => (Flipped(screen) - Offset) / Scale;

    private static Vector2 Flipped(Vector2 point) => point with { Y = Screen.Height - point.Y };
}
