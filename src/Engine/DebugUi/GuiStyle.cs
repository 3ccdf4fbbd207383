namespace Vantrel.Engine.DebugUi;

/// <summary>Size and look of a control, a group or a window.</summary>
public sealed record GuiStyle
{
    /// <summary>As a width or height: all that is left of the group.</summary>
    public const float Expand = float.PositiveInfinity;

    public static GuiStyle Default { get; } = new();

    /// <summary>Left out, a control is as wide as its column or, in a row, as its text.</summary>
    public float? Width { get; init; }

    public float MinWidth { get; init; }

    /// <summary>Left out, it follows the content.</summary>
    public float? Height { get; init; }

    public float FontSize { get; init; } = 14;

    public Color TextColor { get; init; } = Color.White;

    public Color? Background { get; init; }

    /// <summary>Left out, a raised button's text is centred and any other begins at the left.</summary>
    public TextAlign? Align { get; init; }

    /// <summary>A button that shows only its text, or a window without frame and title.</summary>
    public bool IsFlat { get; init; }

    /// <summary>A button that moves its window when it is dragged, and is then not clicked.</summary>
    public bool DragsWindow { get; init; }
}
