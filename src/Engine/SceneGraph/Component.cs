namespace Vantrel.Engine.SceneGraph;

/// <summary>Code on a node. The engine calls its hooks; an exception in one is logged and ends only that call.</summary>
public abstract class Component : IDestructible
{
    private CancellationTokenSource? _lifetime;
    private List<Routine>? _routines;
    private bool _isRemoved;
    private bool _wasNotified;

    public Node Node { get; private set; } = null!;

    /// <summary>The component's own switch. It runs while this is on and its node is active in the hierarchy.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            FollowActivity();
        }
    } = true;

    /// <summary>True between <see cref="OnEnable"/> and <see cref="OnDisable"/>.</summary>
    public bool IsActiveAndEnabled { get; private set; }

    public bool IsCreated { get; private set; }

    public bool IsStarted { get; private set; }

    public bool IsDestroyed => _isRemoved || Node is { IsDestroyed: true };

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken Token =>
        IsDestroyed && _lifetime is null ? new CancellationToken(canceled: true) : (_lifetime ??= new()).Token;

    internal long CreationOrder { get; private set; }

    /// <summary>Takes this one component off its node.</summary>
    public void Remove()
    {
        if (IsDestroyed)
            return;
        _isRemoved = true;
        FollowActivity();
        NotifyDestroyed();
        Node.Remove(this);
        CancelToken();
    }

    /// <summary>
    /// Runs inside the call that adds the component, also on an inactive node.
    /// It is for engine parts that must be usable before <see cref="OnCreate"/>.
    /// </summary>
    protected virtual void OnAttach() { }

    /// <summary>Once, at the first moment the node is active in the hierarchy.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    /// <summary>Once, before the first frame in which the component is drawn or updated.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnFixedUpdate() { }

    protected virtual void OnUpdate() { }

    /// <summary>After tweens, animations and layout: this frame's final positions.</summary>
    protected virtual void OnAfterUpdate() { }

    protected virtual void OnFocus(bool focused) { }

    protected virtual void OnPause(bool paused) { }

    /// <summary>
    /// The node's world pose has changed. Like the next two hooks, it is also called while the component is disabled or not yet created.
    /// </summary>
    protected virtual void OnTransformChanged() { }

    /// <summary>The node or one above it has a new parent.</summary>
    protected virtual void OnParentChanged() { }

    /// <summary>A child came, went, changed its place in the order, or was switched on or off.</summary>
    protected virtual void OnChildrenChanged() { }

    protected virtual void OnDisable() { }

    /// <summary>Called only if <see cref="OnCreate"/> was, so not on a node that was never active.</summary>
    protected virtual void OnDestroy() { }

    internal void AttachTo(Node node)
    {
        Node = Node is null ? node : throw new InvalidOperationException($"This {GetType().Name} is already on \"{Node}\".");
        OnAttach();
    }

    internal void Create()
    {
        if (IsCreated || IsDestroyed || !Node.ActiveInHierarchy)
            return;
        IsCreated = true;
        CreationOrder = ComponentSchedule.Current.Add(this);
        Log.Guard(this, static self => self.OnCreate());
    }

    internal void FollowActivity()
    {
        if (IsCreated && (IsDestroyed || !Node.ActiveInHierarchy))
            StopRoutines();
        var shouldRun = IsCreated && Enabled && !IsDestroyed && Node.ActiveInHierarchy;
        if (shouldRun == IsActiveAndEnabled)
            return;
        IsActiveAndEnabled = shouldRun;
        if (shouldRun && !IsStarted)
            ComponentSchedule.Current.QueueStart(this);
        Log.Guard(this, shouldRun ? static self => self.OnEnable() : static self => self.OnDisable());
    }

    internal void RunStart()
    {
        if (IsStarted || !IsActiveAndEnabled)
            return;
        IsStarted = true;
        Log.Guard(this, static self => self.OnStart());
    }

    internal void RunFixedUpdate() => OnFixedUpdate();

    internal void RunUpdate() => OnUpdate();

    internal void RunAfterUpdate() => OnAfterUpdate();

    internal void RunFocus(bool focused) => OnFocus(focused);

    internal void RunPause(bool paused) => OnPause(paused);

    internal void TransformChanged() => OnTransformChanged();

    internal void ParentChanged() => OnParentChanged();

    internal void ChildrenChanged() => OnChildrenChanged();

    internal bool Adopt(Routine routine)
    {
        if (IsDestroyed || !Node.ActiveInHierarchy)
            return false;
        _routines ??= [];
        _routines.RemoveAll(static earlier => !earlier.IsRunning);
        _routines.Add(routine);
        return true;
    }

    private void StopRoutines()
    {
        var routines = _routines;
        _routines = null;
        routines?.ForEach(static routine => routine.Stop());
    }

    internal void NotifyDestroyed()
    {
        if (!IsCreated || _wasNotified)
            return;
        _wasNotified = true;
        FollowActivity();
        Log.Guard(this, static self => self.OnDestroy());
    }

    internal void CancelToken() => Log.Guard(_lifetime, static lifetime => lifetime?.Cancel());
}
