/*
 * Wraps a panel in a window of its own, passes the window's life on to it and adds a button below
 * that closes the window.
 */
namespace Vantrel.Game.Debugging.Windows;

/// <summary>Shows one panel by itself.</summary>
public class SingleWindow(IDebugPanel panel) : WindowDelegate, IDisposable
{
    /// <summary>
    /// Raised before use, so the first window gets 1015.
    /// </summary>
    private static readonly HostLocal<int> _lastId = new(() => 1014);

    public IDebugPanel Panel => panel;

    public Type PanelType => panel.GetType();

    public override int WindowId { get; } = ++_lastId.Value;

    public override string WindowTitle { get; } = panel.Title;

    public override bool CustomBackground => true;

    public override bool InterceptTouchEvent => panel.InterceptTouchEvent;

    protected override void OnInitialized()
    {
        ResizeWindow(new(DesignWidth, panel.Height + FrameHeight));
        // Needs the new height, so it follows the resize: a panel of 435 makes a window of 500,
        // placed at 230.
        UpdateWindowPosition(0, (DesignHeight - WindowRect.Height) / 2);
        panel.OnInitialized();
        panel.OnEnable();
    }

    protected override void OnWindow(Gui gui) => DrawPanel(gui, panel);

    protected override void OnPostLayoutWindow(Gui gui)
    {
        if (ButtonBelow(gui, "关闭"))
            DebugBox.Get()?.DestroyWindow(this);
    }

    public void Dispose()
    {
        panel.OnDisable();
        panel.OnDestroy();
    }
}
