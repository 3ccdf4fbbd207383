namespace Vantrel.Engine.Interface.Typography;

/// <summary>How letters are built up. All lengths are shares of the font size, so one style serves every size.</summary>
public sealed record TextStyle
{
    public static TextStyle Plain { get; } = new();

    /// <summary>White letters stand out on anything in this style.</summary>
    public static TextStyle Outlined { get; } = new() { OutlineWidth = 0.115f, Dilation = 0.062f, Tracking = 0.05f, Shadow = 0.3f };

    public Color OutlineColor { get; init; } = Color.Hex(0x2B1C5A);

    public float OutlineWidth { get; init; }

    /// <summary>A stroke in the letters' own colour that makes them chubby.</summary>
    public float Dilation { get; init; } = 0.03f;

    /// <summary>Extra room between letters.</summary>
    public float Tracking { get; init; } = 0.012f;

    /// <summary>The opacity of the soft shadow below the outline.</summary>
    public float Shadow { get; init; }

    /// <summary>The letters run from their colour at the top to that colour times this one at the baseline.</summary>
    public Color FootTint { get; init; } = Color.White;

    public float LineHeight { get; init; } = 1.25f;

    /// <summary>Gives all digits the same width, so that a running clock does not jitter.</summary>
    public bool EvenDigits { get; init; }
}

public enum TextAlign
{
    Left,
    Center,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}
