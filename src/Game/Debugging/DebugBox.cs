/*
 * Hosts debug windows on one node that survives scene changes, and passes drawing and frame ticks
 * on to them through two events. The static methods are the entry points: those that show
 * something create the box when needed, while those that close or go back do nothing without one.
 * CreateWindow and DestroyWindow keep the window list and the event subscriptions in step.
 * Ordinary windows are found by their exact type, and single windows by the type of the panel they
 * hold.
 */
using Vantrel.Game.Debugging.Logs;
using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging;

/// <summary>The overlay of internal builds that hosts the debug windows. It lasts from its first use to the end of the run.</summary>
public sealed class DebugBox : Component
{
    /// <summary>
    /// Screen pixels of the width left uncovered in portrait.
    /// </summary>
    private const float FreePixels = 20;

    private static readonly HostLocal<DebugBox?> _instance = new(() => null);
    private static readonly Vector2 _referenceResolution = new(WindowDelegate.DesignWidth, WindowDelegate.DesignHeight);

    private readonly List<WindowDelegate> _windowDelegates = [];
    private Gui _gui = null!;

    public event Action<Gui>? OnGUIEvent;

    public event Action? OnFrameEvent;

    public static DebugBox? Get() => _instance.Value;

    public static DebugBox GetOrCreateDebugBox() => _instance.Value ??= new Node("Vorda").Add(new DebugBox());

    public static void SetLogCache(bool enable)
    {
        LogCache.IsEnable = enable;
        if (enable)
            LogCache.Start();
        else
            LogCache.Stop();
    }

    /// <summary>Shows the frame-rate button.</summary>
    public static void Run() => GetOrCreateDebugBox().Open<DebugWindow>();

    /// <summary>Shows a panel in a window of its own, or brings that to the front. False for a type that is no panel.</summary>
    public static bool OpenPanel<T>()
    {
        // Abstract classes and interfaces are refused here because Activator could not create
        // them.
        if (typeof(T).IsAbstract || !typeof(T).IsAssignableTo(typeof(IDebugPanel)))
            return false;
        var box = GetOrCreateDebugBox();
        if (box.FindSingleWindowByPanel<T>() is { } open)
            box._gui.FocusWindow(open.WindowId);
        else
            box.CreateWindow(new SingleWindow((IDebugPanel)Activator.CreateInstance<T>()!));
        return true;
    }

    public static void Alert(string? message, MessageType type = MessageType.Info) => Alerts.ShowAlert(message, type);

    public static void Message(MessageSlice? slice) => Alerts.ShowAlert(slice);

    /// <summary>
    /// Reading this opens the alert window if it is not open yet, so the first alert also creates
    /// the box.
    /// </summary>
    private static AlertsManager Alerts => GetOrCreateDebugBox().Open<AlertWindow>().AlertsManager;

    public static void Back() => BackDebugWindow();

    public static void BackDebugWindow() => Get()?.FindWindow<DebugWindow>()?.OpenFps();

    public static void CloseWindow<T>() where T : WindowDelegate
    {
        if (Get() is not { } box)
            return;
        // Single windows share one type and differ only by panel, so a search by window type could
        // not tell which one to close.
        if (typeof(T).IsAssignableTo(typeof(SingleWindow)))
            throw new InvalidOperationException("Call CloseSingleWindow instead");
        box.DestroyWindow<T>();
    }

    public static void CloseDebugWindow() => CloseWindow<DebugWindow>();

    public static void CloseSingleWindow<T>() => Get()?.DestroyWindow(Get()!.FindSingleWindowByPanel<T>());

    /// <summary>
    /// Fits the design to the width in portrait and to the height otherwise, a square screen
    /// included, and centres it along the other axis only. If the design were 500 by 1000, a screen
    /// of 2000 by 1000 would give scale 1 and offset (750, 0); one of 1020 by 2400 would give scale
    /// 2 and offset (0, 200).
    /// </summary>
    public static GuiMatrix CalculateMatrix(Vector2 screen)
    {
        var isPortrait = screen.X < screen.Y;
        var scale = isPortrait ? (screen.X - FreePixels) / _referenceResolution.X : screen.Y / _referenceResolution.Y;
        return new(scale, (screen - _referenceResolution * scale) / 2 * (isPortrait ? Vector2.UnitY : Vector2.UnitX));
    }

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes();
        // The lambda reads OnGUIEvent at each call, so windows that subscribe later are drawn too.
        _gui = new Gui(gui => OnGUIEvent?.Invoke(gui), Raycast) { Matrix = CalculateMatrix(Screen.Size) }.AddTo(this);
        Screen.SizeChanged.AddListener(() => _gui.Matrix = CalculateMatrix(Screen.Size)).AddTo(this);
    }

    protected override void OnUpdate() => OnFrameEvent?.Invoke();

    /// <summary>Whether the box takes the input of the whole screen.</summary>
    public bool Raycast() => _windowDelegates.Exists(static window => window.InterceptTouchEvent);

    /// <summary>
    /// Gives back the open window of this type as it is, without bringing it to the front, or
    /// creates one.
    /// </summary>
    private T Open<T>() where T : WindowDelegate, new()
    {
        if (FindWindow<T>() is not { } window)
            CreateWindow(window = new T());
        return window;
    }

    public void CreateWindow(WindowDelegate window)
    {
        // Initialize runs before the window can receive any drawing or frame call.
        window.Initialize();
        // Drops earlier subscriptions first, so a window passed in twice is still listed, drawn
        // and ticked once.
        Detach(window);
        OnGUIEvent += window.OnGUIDelegate;
        if (window is IFrameHandler handler)
            OnFrameEvent += handler.DoFrame;
        _windowDelegates.Add(window);
        _gui.FocusWindow(window.WindowId);
    }

    /// <summary>
    /// Harmless for a window that was never attached: removing an absent handler or list entry does
    /// nothing.
    /// </summary>
    private void Detach(WindowDelegate window)
    {
        OnGUIEvent -= window.OnGUIDelegate;
        if (window is IFrameHandler handler)
            OnFrameEvent -= handler.DoFrame;
        _windowDelegates.Remove(window);
    }

    public void DestroyWindow(WindowDelegate? window)
    {
        if (window is null)
            return;
        // Detached before it is disposed, so later events no longer reach it.
        Detach(window);
        (window as IDisposable)?.Dispose();
    }

    public void DestroyWindow<T>() where T : WindowDelegate => DestroyWindow(FindWindow<T>());

    /// <summary>Finds the window of exactly this type; subclasses do not match.</summary>
    public T? FindWindow<T>() where T : WindowDelegate => (T?)_windowDelegates.Find(static window => window.GetType() == typeof(T));

    /// <summary>
    /// Compares the panel's exact type, so a panel derived from T does not count as open.
    /// </summary>
    public SingleWindow? FindSingleWindowByPanel<T>() =>
        _windowDelegates.OfType<SingleWindow>()
            .FirstOrDefault(static window => window.GetType() == typeof(SingleWindow) && window.PanelType == typeof(T));
}
