namespace Vantrel.Mediation.Runtime;

/// <summary>
/// The mediation's hidden component. It outlives scenes, hears of focus changes, and its token ends the mediation's waits.
/// </summary>
public sealed class MediationBehavior : Component
{
    private static readonly HostLocal<MediationBehavior> _instance = new(() => new Node("CorvaneMediation").Add(new MediationBehavior()));

    private readonly List<Action> _adEventsQueue = [];
    private volatile bool _adEventsQueueEmpty = true;

    public event Action<bool>? FocusChangedEvent;

    public static MediationBehavior Instance => _instance.Value;

    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnUpdate()
    {
        if (_adEventsQueueEmpty)
            return;
        Action[] due;
        lock (_adEventsQueue)
        {
            due = [.. _adEventsQueue];
            _adEventsQueue.Clear();
            _adEventsQueueEmpty = true;
        }

        foreach (var action in due)
            action();
    }

    protected override void OnFocus(bool focused) => FocusChangedEvent?.Invoke(focused);

    /// <summary>Runs the action in the next frame's update. Any thread may call this.</summary>
    public void ExecuteInUpdate(Action action)
    {
        lock (_adEventsQueue)
        {
            _adEventsQueue.Add(action);
            _adEventsQueueEmpty = false;
        }
    }

    public void InvokeInUpdate(GameEvent gameEvent) => ExecuteInUpdate(gameEvent.Invoke);

    public static void RunOnOrrinMainThread(Action action) =>
        MainThread.Run(action ?? throw new ArgumentException("The action can not be null."));
}
