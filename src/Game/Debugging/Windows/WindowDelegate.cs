/*
 * Gives debug windows their frame, place and drawing order. OnGUIDelegate leads to LayoutWindow,
 * which runs the hook before the window, draws the window with OnWindow as its content, stores the
 * resulting rectangle and then runs the hook after it. Subclasses fill in the hooks or replace
 * LayoutWindow altogether. WindowRect is the shared state: the size and position methods change
 * it, and ButtonBelow reads it.
 */
namespace Vantrel.Game.Debugging.Windows;

/// <summary>A window of the debug box, on a canvas of 480 x 960 units.</summary>
public abstract class WindowDelegate
{
    public const int DesignWidth = 480;
    public const int DesignHeight = 960;
    public const int UsefulWidth = 460;

    /// <summary>What a window needs beyond its panel's height.</summary>
    protected const int FrameHeight = 65;

    private static readonly Vector2 _buttonBelowOffset = new(210, 5);
    private static readonly Vector2 _buttonBelowSize = new(100, 30);

    public Area WindowRect { get; private set; }

    public abstract int WindowId { get; }

    public abstract string? WindowTitle { get; }

    /// <summary>
    /// Follows CustomBackground, so a subclass gets the dark look by overriding that alone.
    /// </summary>
    public virtual GuiStyle WindowStyle => CustomBackground ? Styles.DarkWindow : GuiStyle.Default;

    public virtual bool CustomBackground => false;

    public virtual bool InterceptTouchEvent => true;

    protected static GuiStyle SubWindowStyle => Styles.SubWindow;

    public void Initialize() => OnInitialized();

    protected virtual void OnInitialized() { }

    public void OnGUIDelegate(Gui gui) => LayoutWindow(gui);

    protected virtual void LayoutWindow(Gui gui)
    {
        OnPreLayoutWindow(gui);
        var before = WindowRect;
        var after = gui.Window(WindowId, before, WindowTitle, WindowStyle, OnWindow);
        // If a control has moved or resized the window while it was drawn, that change is kept.
        if (WindowRect == before)
            WindowRect = after;
        // Runs once WindowRect is settled, so what is placed by it, such as ButtonBelow, follows a
        // window moved in this pass.
        OnPostLayoutWindow(gui);
    }

    protected virtual void OnPreLayoutWindow(Gui gui) { }

    protected virtual void OnWindow(Gui gui) { }

    protected virtual void OnPostLayoutWindow(Gui gui) { }

    public void UpdateWindowPosition(float x, float y) => UpdateWindowPosition(new Vector2(x, y));

    /// <summary>
    /// Keeps the size and moves both corners, whereas ResizeWindow keeps the Min corner and moves
    /// only Max.
    /// </summary>
    public void UpdateWindowPosition(Vector2 corner) => WindowRect = new(corner, corner + WindowRect.Size);

    public void ResizeWindow(Vector2 size) => WindowRect = WindowRect with { Max = WindowRect.Min + size };

    /// <summary>
    /// Without a panel the box is still drawn, but empty. The using closes the box even if the
    /// panel throws.
    /// </summary>
    protected static void DrawPanel(Gui gui, IDebugPanel? panel)
    {
        using (gui.Box(SubWindowStyle))
            panel?.OnDraw(gui);
    }

    protected bool ButtonBelow(Gui gui, string text)
    {
        // The corner is worked out from WindowRect on each call, so the button moves along with
        // the window.
        var corner = WindowRect.At(Vector2.UnitY) + _buttonBelowOffset;
        return gui.Button(new Area(corner, corner + _buttonBelowSize), text, WindowId);
    }

    private static class Styles
    {
        public static readonly GuiStyle DarkWindow = new() { Background = Color.Hex(0x14121F, 0.97f) };
        public static readonly GuiStyle SubWindow =
            new() { Width = UsefulWidth, Height = LayoutOptions.ExpandHeight, Background = Color.Clear };
    }
}
