namespace Vantrel.Game.Debugging.Windows;

/// <summary>A page of the debug box. It needs a constructor without arguments, which may run on any thread.</summary>
public interface IDebugPanel
{
    string Title { get; }

    /// <summary>Higher ones come first among the tabs.</summary>
    int Priority { get; }

    /// <summary>The height of the page's body, in design units.</summary>
    int Height { get; }

    /// <summary>Whether the game gets no input while the page is shown.</summary>
    bool InterceptTouchEvent { get; }

    void OnInitialized() { }

    void OnEnable() { }

    void OnDraw(Gui gui);

    void OnDisable() { }

    void OnDestroy() { }
}

/// <summary>A window that is called once in every frame.</summary>
public interface IFrameHandler
{
    void DoFrame();
}

/// <summary>Marks a panel that becomes a tab of the main debug window once it is in the <see cref="PanelRegistry"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DebugInjectorAttribute : Attribute;

/// <summary>The heights that the debug windows share, in design units.</summary>
public static class LayoutOptions
{
    public const float ExpandHeight = GuiStyle.Expand;
    public const float MenuBarHeight = GuiControls.ButtonHeight;
    public const float Height20 = 20;
}
