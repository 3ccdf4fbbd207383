namespace Vantrel.Content.Art.Shapes;

/// <summary>The colours that belong to no <see cref="Tone"/>.</summary>
public static class Palette
{
    /// <summary>Every outline and dark text; nothing is ever black.</summary>
    public static readonly Color Ink = Color.Hex(0x2B1C5A);

    public static readonly Color SecondText = Color.Hex(0x5B3F8F);
    public static readonly Color SheetTop = Color.Hex(0xFFFBEF);
    public static readonly Color SheetBottom = Color.Hex(0xFFEBC8);
    public static readonly Color TitleFoot = Color.Hex(0xFFF3D0);
    public static readonly Color Dusk = Color.Hex(0x1D1150);
    public static readonly Color BehindDialog = Dusk.WithAlpha(0.66f);

    /// <summary>The three levels of a combo, for its letters and its bar.</summary>
    public static readonly IReadOnlyList<Tone> Combo =
    [
        new(0xFFF3A0, 0xFFD84A, 0xD06C08, 0x8F4204),
        new(0xFFC48A, 0xFF8A3D, 0xC4500E, 0x7E2F06),
        new(0xE9BDFF, 0xC86BFF, 0x8230C4, 0x4A1680),
    ];

    public static Color White(float alpha) => Color.White.WithAlpha(alpha);
}
