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
