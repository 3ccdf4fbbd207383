namespace Vantrel.Content.Items.Sculpting;

/// <summary>The paint box of the toys. A kind's main colour is one of the first eleven, or many at once.</summary>
internal static class Inks
{
    public static readonly Ink Yellow = 0xFFCB1F, Blue = 0x2B6CEB, Red = 0xEE2630, Green = 0x35AD3A, Pink = 0xFF6FA8, White = 0xFCFBF8;
    public static readonly Ink Brown = 0x8A4A22, Black = 0x2C2B38, Orange = 0xFF8A1A, Grey = 0xA7B0BF, Purple = 0x8E44E0;

    public static readonly Ink Lime = 0x9BD328, Teal = 0x14A79B, Sky = 0x4CC4F7, Navy = 0x23356F, Rose = 0xFFB9D2;
    public static readonly Ink Cream = 0xFFF0CF, Wood = 0xD08C42, Cocoa = 0x552A14, Slate = 0x5D6578, Wine = 0xA3122A;
    public static readonly Ink Bread = new(0xF0A548, 0.45f), Gold = new(0xFFBE1E, 1), Silver = new(0xDCE2EC, 1);
    public static readonly Ink Pupil = new(0x15151C, 0.1f);
}
