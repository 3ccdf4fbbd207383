/*
 * Switches one window between a small frame-rate button and a tabbed view of debug panels.
 * OnInitialized starts an asynchronous scan, and Adopt takes over its result; until then the
 * expanded window shows a waiting text. OpenDebugPanel and OpenFps change between the two forms,
 * with _isExpand deciding what OnWindow draws. Panel changes go through Select, which keeps
 * OnDisable and OnEnable paired. DoFrame must run each frame to feed the FPS figure.
 */
using Vantrel.Game.Debugging.Logs;
using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging;

/// <summary>
/// Goes from Idle to Initializing, then to Completed or Error. Dispose returns it to Idle, which
/// also tells a scan still under way to drop its panels.
/// </summary>
public enum InitializeState { Idle, Initializing, Completed, Error }

/// <summary>The main debug window: a small frame-rate button that expands into one tab for each panel.</summary>
public sealed class DebugWindow : WindowDelegate, IDisposable, IFrameHandler
{
    private const int ShrunkSide = 76;
    private const int ButtonSide = 36;
    /// <summary>
    /// Centres the button in the shrunk window: (76 - 36) / 2 leaves 20 on each side.
    /// </summary>
    private const int Margin = (ShrunkSide - ButtonSide) / 2;
    private const int TopWhileWaiting = 460;
    private const int TabsThatScroll = 6;

    private static readonly Area _caption = new(33, 22, 45, 30);

    private readonly FPSCalculator _fpsCalculator = new();
    private IDebugPanel[] _debugPanels = [];
    private IDebugPanel? _selected;
    private bool _isExpand;
    /// <summary>
    /// The size of the last panel shown. Its height stays 0 until a panel has been selected.
    /// </summary>
    private Vector2 _expansionSize = new(DesignWidth, 0);
    private Vector2 _lastCollapsedLocation = new(0, ShrunkSide);
    private Vector2 _menuScrolled;

    public InitializeState State { get; private set; }

    public override int WindowId => 666;

    public override string? WindowTitle => _isExpand ? $"Vorda[FPS:{_fpsCalculator.FPS}]" : null;

    public override GuiStyle WindowStyle => _isExpand ? base.WindowStyle : Styles.Frameless;

    public override bool CustomBackground => true;

    public override bool InterceptTouchEvent => _isExpand && _selected is { InterceptTouchEvent: true };

    protected override void OnInitialized()
    {
        // Must be set before LoadPanels starts, since that method adopts its panels only if it
        // still finds this state after the wait.
        State = InitializeState.Initializing;
        ResizeWindow(new(ShrunkSide));
        UpdateWindowPosition(_lastCollapsedLocation);
        LoadPanels().Detach();
    }

    private async Task LoadPanels()
    {
        try
        {
            var panels = await PanelRegistry.Scan().InLaterFrame();
            // The window may have been closed meanwhile.
            if (State == InitializeState.Initializing)
                Adopt(panels);
        }
        catch
        {
            // Makes the expanded window show the error text; the rethrow leaves the failure in the
            // task as well.
            State = InitializeState.Error;
            throw;
        }
    }

    private void Adopt(IDebugPanel[] panels)
    {
        // Panels are initialized before they are stored, and the state changes last, so no tab is
        // drawn for a panel that is not ready. If one throws, the list stays empty and LoadPanels
        // sets Error.
        foreach (var panel in panels)
            panel.OnInitialized();
        _debugPanels = panels;
        // The user may have expanded the window during the scan. Selecting the first panel then
        // replaces the waiting size with that panel's own.
        if (_isExpand && panels is [var first, ..])
            OnSelectedPanel(first);
        State = InitializeState.Completed;
    }

    public void DoFrame() => _fpsCalculator.UpdateEvent();

    protected override void OnWindow(Gui gui)
    {
        if (_isExpand)
            DebugRender(gui);
        else
            FPSRender(gui);
    }

    public void FPSRender(Gui gui)
    {
        bool isPressed;
        gui.Space(Margin);
        using (gui.Row(spacing: 0))
        {
            gui.Space(Margin);
            isPressed = gui.Button($"{_fpsCalculator.FPS}", Styles.FPSButtonStyle, id: "FPS");
        }
        gui.Label(_caption.Moved(gui.WindowCorner), "FPS", Styles.FPSStyle);
        // Acts after the button and caption are drawn, because opening resizes and moves the
        // window.
        if (isPressed)
            OpenDebugPanel(0);
    }

    public void DebugRender(Gui gui)
    {
        if (State != InitializeState.Completed)
        {
            gui.Label(State == InitializeState.Error ? "扫描面板出错了，请检查." : "请等待...");
            return;
        }
        gui.Space(5);
        DrawTabs(gui);
        DrawPanel(gui, _selected);
    }

    private void DrawTabs(Gui gui)
    {
        var scrolls = _debugPanels.Length >= TabsThatScroll;
        // Fewer than six tabs share the width, less the gaps between them. With a width of 310, a
        // spacing of 10 and four tabs, each gets 320 / 4 - 10 = 70, and 4 * 70 + 3 * 10 is 310
        // again.
        var tab = scrolls
            ? Styles.MenuButtonStyle
            : Styles.MenuButtonStyle with { Width = (UsefulWidth + Gui.Spacing) / _debugPanels.Length - Gui.Spacing };
        using var bar = scrolls ? gui.ScrollView("Tabs", ref _menuScrolled, LayoutOptions.MenuBarHeight, sideways: true) : gui.Row();
        foreach (var panel in _debugPanels)
        {
            if (gui.Button(panel.Title, panel == _selected ? tab with { Background = GuiControls.Chosen } : tab))
                OnSelectedPanel(panel);
        }
    }

    protected override void OnPostLayoutWindow(Gui gui)
    {
        if (_isExpand && ButtonBelow(gui, "返回"))
            OpenFps();
    }

    public void OpenDebugPanel(int index)
    {
        _isExpand = true;
        // Must be read before the window is moved below, as OpenFps returns the button to this
        // corner.
        _lastCollapsedLocation = WindowRect.Min;
        var hasPanels = State == InitializeState.Completed && _debugPanels.Length > 0;
        ResizeWindow(_expansionSize);
        // With panels loaded, the inner call selects one, resizes the window and returns the
        // height used to centre it: a design height of 1000 and a window of 400 would give a top
        // of 300. An index outside the list throws. Without panels the index is ignored and the
        // top is fixed.
        UpdateWindowPosition(0, hasPanels ? (DesignHeight - OnSelectedPanel(_debugPanels.ElementAt(index))) / 2f : TopWhileWaiting);
    }

    /// <summary>Shows the panel, and gives the window's new height.</summary>
    public int OnSelectedPanel(IDebugPanel panel)
    {
        Select(panel);
        var height = panel.Height + FrameHeight;
        ResizeWindow(_expansionSize = new(DesignWidth, height));
        return height;
    }

    /// <summary>
    /// The old panel is disabled before the new one is enabled, so two are not active together.
    /// Null leaves none selected, and choosing the current panel again restarts it.
    /// </summary>
    private void Select(IDebugPanel? panel)
    {
        _selected?.OnDisable();
        _selected = panel;
        panel?.OnEnable();
    }

    /// <summary>Collapses the window to the frame-rate button.</summary>
    public void OpenFps()
    {
        _isExpand = false;
        ResizeWindow(new(ShrunkSide));
        UpdateWindowPosition(_lastCollapsedLocation);
        Select(null);
    }

    public void Dispose()
    {
        // The selected panel is disabled before it is destroyed. The exchange empties the list
        // first, so a second call finds nothing to destroy.
        Select(null);
        foreach (var panel in Interlocked.Exchange(ref _debugPanels, []))
            panel.OnDestroy();
        State = InitializeState.Idle;
    }

    private static class Styles
    {
        public static readonly GuiStyle Frameless = new() { IsFlat = true };
        public static readonly GuiStyle FPSStyle = new() { FontSize = 6, TextColor = LogLevel.Info.Color() };
        public static readonly GuiStyle MenuButtonStyle =
            new() { MinWidth = 90, Height = LayoutOptions.MenuBarHeight, Background = Color.Black };

        public static readonly GuiStyle FPSButtonStyle =
            new() { Width = ButtonSide, Height = ButtonSide, FontSize = 12, Background = Color.Black.WithAlpha(0.7f), DragsWindow = true };
    }
}
