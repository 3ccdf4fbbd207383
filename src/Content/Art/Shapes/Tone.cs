namespace Vantrel.Content.Art.Shapes;

/// <summary>The colours of one button, panel or ribbon: face top, face bottom, lower edge, and the outline of text on it.</summary>
public readonly record struct Tone(Color Top, Color Bottom, Color Edge, Color Line)
{
    /// <summary>For the main action: go on, play, claim, buy. A screen has only one large green button.</summary>
    public static readonly Tone Green = new(0xA2F04F, 0x35BA33, 0x1C8231, 0x12602A);

    /// <summary>For tools, settings and the second choice.</summary>
    public static readonly Tone Blue = new(0x6FD0FF, 0x2191F2, 0x125FBD, 0x0D4690);

    /// <summary>For the frames of dialogs and bars.</summary>
    public static readonly Tone Violet = new(0xB393FF, 0x7847EC, 0x4C25AE, 0x3A1A8C);

    /// <summary>For what is chosen, for rewards and for big offers.</summary>
    public static readonly Tone Gold = new(0xFFE85C, 0xFFB01C, 0xD06C08, 0x8F4204);

    /// <summary>For celebrations, combos and small offers.</summary>
    public static readonly Tone Pink = new(0xFF9CCB, 0xF8589F, 0xBE2A75, 0x861650);

    /// <summary>For close buttons, counts and discounts, and never for a main action.</summary>
    public static readonly Tone Red = new(0xFF8A8A, 0xF23A52, 0xB01C3E, 0x7E0F2C);

    /// <summary>For knobs, and for what is not chosen.</summary>
    public static readonly Tone Milk = new(0xFFFFFF, 0xE6E3FF, 0xABA4E0, 0x3F2C92);

    /// <summary>For what is locked.</summary>
    public static readonly Tone Grey = new(0xD9DCF3, 0xA9AED6, 0x747AAE, 0x4E5388);

    /// <summary>For rows on a dialog's sheet.</summary>
    public static readonly Tone Cream = new(0xFFFFFF, 0xFFF6E2, 0xE9C28A, 0x2B1C5A);

    /// <summary>For cards on a blue background.</summary>
    public static readonly Tone Ice = new(0xFFFFFF, 0xD8F3FF, 0x7DB7E8, 0x2B1C5A);

    /// <summary>For toasts, and for small plates that carry a count or a time.</summary>
    public static readonly Tone Night = new(0x6A4AD0, 0x4C2FB0, 0x3A2580, 0x2B1C5A);

    public Tone(uint top, uint bottom, uint edge, uint line) : this(Color.Hex(top), Color.Hex(bottom), Color.Hex(edge), Color.Hex(line))
    {
    }

    /// <summary>Outlined letters that stand on this tone.</summary>
    public TextStyle Lettering => TextStyle.Outlined with { OutlineColor = Line };
}
