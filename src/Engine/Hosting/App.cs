using R3;

namespace Vantrel.Engine.Hosting;

/// <summary>The program as the player sees it from outside: focus, minimising and quitting.</summary>
public static class App
{
    private static readonly HostLocal<State> _state = new(() => new State());

    public static GameEvent<bool> FocusChanged => _state.Value.FocusChanged;

    public static bool HasFocus => _state.Value.HasFocus;

    public static bool IsPaused => _state.Value.Pause is not null;

    /// <summary>When the window was last restored, in UTC; none before the first time.</summary>
    public static DateTime? ResumedAt => _state.Value.ResumedAt;

    public static bool IsQuitting => _state.Value.IsQuitting;

    /// <summary>Asks the loop to stop after this frame.</summary>
    public static void Quit() => _state.Value.IsQuitting = true;

    public static void ReportFocus(bool focused)
    {
        _state.Value.WindowHasFocus = focused;
        if (_state.Value.FocusTakers == 0)
            SetFocus(focused);
    }

    public static void ReportMinimised(bool minimised)
    {
        var state = _state.Value;
        if (minimised == IsPaused)
            return;
        state.Pause?.Dispose();
        state.Pause = minimised ? Clock.Suspend() : null;
        if (!minimised)
            state.ResumedAt = Clock.UtcNow;
        ComponentSchedule.Current.Pause(minimised);
    }

    /// <summary>
    /// For a full-screen ad: the game loses focus until the result is disposed, and the window's own changes are held back.
    /// Loss and return are announced even in a window without focus, since they are how the game learns of the ad.
    /// </summary>
    public static IDisposable TakeFocus()
    {
        var state = _state.Value;
        if (state.FocusTakers++ == 0)
            AnnounceFocus(false);
        return Disposable.Create(() =>
        {
            if (--state.FocusTakers > 0)
                return;
            SetFocus(true);
            SetFocus(state.WindowHasFocus && state.FocusTakers == 0);
        });
    }

    private static void SetFocus(bool focused)
    {
        if (focused != HasFocus)
            AnnounceFocus(focused);
    }

    private static void AnnounceFocus(bool focused)
    {
        _state.Value.HasFocus = focused;
        FocusChanged.Invoke(focused);
        ComponentSchedule.Current.Focus(focused);
    }

    private sealed class State
    {
        public readonly GameEvent<bool> FocusChanged = new();
        public bool HasFocus = true;
        public bool WindowHasFocus = true;
        public int FocusTakers;
        public IDisposable? Pause;
        public DateTime? ResumedAt;
        public bool IsQuitting;
    }
}
