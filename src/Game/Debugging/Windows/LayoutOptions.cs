namespace Vantrel.Game.Debugging.Windows;

/// <summary>The heights that the debug windows share, in design units.</summary>
public static class LayoutOptions
{
    public const float ExpandHeight = GuiStyle.Expand;
    public const float MenuBarHeight = GuiControls.ButtonHeight;
    public const float Height20 = 20;
}
