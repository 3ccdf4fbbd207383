namespace Vantrel.Framework.Panels;

[Flags]
public enum PanelState { None = 0, Enter = 1, Exit = 2, Pause = 4, Resume = 8 }

/// <summary>
/// A panel of the framework's own, shown and hidden through its group. It starts hidden, and from there any change is allowed.
/// </summary>
public abstract class BasePanel : Component
{
    private const PanelState Shown = PanelState.Enter | PanelState.Resume;

    public GameEvent OnEnterEvent { get; } = new();
    public GameEvent OnExitEvent { get; } = new();
    public GameEvent OnPauseEvent { get; } = new();
    public GameEvent OnResumeEvent { get; } = new();
    public PanelState CurrentPanelState { get; private set; }

    public bool CanEnter => CanChangeState(PanelState.Exit);

    public bool CanExit => CanChangeState(Shown);

    public bool CanPause => CanChangeState(Shown);

    public bool CanResume => CanChangeState(PanelState.Pause);

    protected Group Group => field ??= Node.GetOrAdd<Group>();

    protected override void OnCreate() => Group.SetActive(false);

    /// <summary>Like the three that follow, it returns whether the change was allowed.</summary>
    public bool Enter() => Change(CanEnter, PanelState.Enter, OnEnter, OnEnterEvent);

    public bool Exit() => Change(CanExit, PanelState.Exit, OnExit, OnExitEvent);

    public bool Pause() => Change(CanPause, PanelState.Pause, OnPause, OnPauseEvent);

    public bool Resume() => Change(CanResume, PanelState.Resume, OnResume, OnResumeEvent);

    public bool CanChangeState(PanelState allowedFrom) => (CurrentPanelState & ~allowedFrom) == 0;

    private bool Change(bool isAllowed, PanelState target, Action apply, GameEvent changed)
    {
        if (!isAllowed)
            return false;
        if (Shown.HasFlag(target))
            Node.SetAsLastSibling();
        apply();
        CurrentPanelState = target;
        changed.Invoke();
        return true;
    }

    protected virtual void OnEnter() => Group.SetActive(true);

    protected virtual void OnExit() => Group.SetActive(false);

    protected virtual void OnPause() => Group.BlocksTaps = false;

    protected virtual void OnResume() => Group.BlocksTaps = true;
}

/// <summary>Shows or hides a group without switching its node.</summary>
internal static class LayoutExtension
{
    public static void SetActive(this Group group, bool active)
    {
        group.Alpha = active ? 1 : 0;
        group.Interactable = active;
        group.BlocksTaps = active;
    }
}
