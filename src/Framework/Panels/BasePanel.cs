namespace Vantrel.Framework.Panels;

[Flags]
public enum PanelState { None = 0, Enter = 1, Exit = 2, Pause = 4, Resume = 8 }

/// <summary>A panel of the framework's own, shown and hidden through its group. It starts hidden, and from there any change is allowed.</summary>
public abstract class BasePanel : Component
{
    private const PanelState Shown = PanelState.Enter | PanelState.Resume;

    public GameEvent OnEnterEvent { get; } = new();
    public GameEvent OnExitEvent { get; } = new();
    public GameEvent OnPauseEvent { get; } = new();
    public GameEvent OnResumeEvent { get; } = new();
    public PanelState CurrentPanelState { get; private set; }

    protected Group Group => field ??= Node.GetOrAdd<Group>();

    protected override void OnCreate() => Show(false);

    /// <summary>Like the three that follow, it returns whether the change was allowed.</summary>
    public bool Enter() => Change(PanelState.Exit, PanelState.Enter, OnEnter, OnEnterEvent);

    public bool Exit() => Change(Shown, PanelState.Exit, OnExit, OnExitEvent);

    public bool Pause() => Change(Shown, PanelState.Pause, OnPaused, OnPauseEvent);

    public bool Resume() => Change(PanelState.Pause, PanelState.Resume, OnResumed, OnResumeEvent);

    public bool CanChangeState(PanelState allowedFrom) => (CurrentPanelState & ~allowedFrom) == 0;

    private bool Change(PanelState allowedFrom, PanelState target, Action apply, GameEvent changed)
    {
        if (!CanChangeState(allowedFrom))
            return false;
        if (Shown.HasFlag(target))
            Node.SetAsLastSibling();
        apply();
        CurrentPanelState = target;
        changed.Invoke();
        return true;
    }

    protected virtual void OnEnter() => Show(true);

    protected virtual void OnExit() => Show(false);

    protected virtual void OnPaused() => Group.BlocksTaps = false;

    protected virtual void OnResumed() => Group.BlocksTaps = true;

    private void Show(bool shown) => (Group.Alpha, Group.Interactable, Group.BlocksTaps) = (shown ? 1 : 0, shown, shown);
}
