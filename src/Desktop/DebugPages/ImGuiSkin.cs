/*
 * Sets the sizes and colours that the debug pages share, and turns the game's colours into the two
 * forms that ImGui takes. Apply writes into the style of whichever context is current, so
 * ImGuiSurface makes its own context current before it calls this.
 */
using ImGuiNET;

namespace Vantrel.Desktop.DebugPages;

/// <summary>The look of the debug pages.</summary>
internal static class ImGuiSkin
{
    public const float FontSize = 14;
    public const float Rounding = 4;

    public static readonly Color Window = Color.Hex(0x33364A);
    public static readonly Color Button = Color.Hex(0x4A5078);
    public static readonly Color Line = Color.White.WithAlpha(0.16f);

    private static readonly Color _title = Color.Hex(0x4C2FB0);

    public static void Apply()
    {
        var style = ImGui.GetStyle();
        style.WindowPadding = Vector2.Zero;
        // The library's own minimum would enlarge the small windows that BeginWindow lets shrink
        // to one unit.
        style.WindowMinSize = Vector2.One;
        style.WindowTitleAlign = new(0.5f);
        style.WindowRounding = Rounding;
        style.FrameRounding = Rounding;
        style.FrameBorderSize = 1;
        style.ScrollbarSize = Gui.ScrollBarWidth;
        // A title bar is as high as its font and twice this padding, so the rest of the height is
        // halved: a TitleHeight of 30 would give (30 - 14) / 2 = 8.
        style.FramePadding = new(Rounding, (Gui.TitleHeight - FontSize) / 2);
        // Lines taken from the font's texture are one texel wide, and would blur when the pages are scaled.
        style.AntiAliasedLinesUseTex = false;
        style.Colors[(int)ImGuiCol.TitleBg] = style.Colors[(int)ImGuiCol.TitleBgActive] = _title.ToVector();
        style.Colors[(int)ImGuiCol.Border] = Line.ToVector();
        style.Colors[(int)ImGuiCol.FrameBg] = Color.Black.WithAlpha(0.5f).ToVector();
    }

    public static Vector4 ToVector(this Color color) => new(color.R, color.G, color.B, color.A);

    public static uint ToPacked(this Color color) => ImGui.ColorConvertFloat4ToU32(color.ToVector());
}
