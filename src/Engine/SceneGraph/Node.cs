using System.Runtime.InteropServices;

namespace Vantrel.Engine.SceneGraph;

/// <summary>An object in a scene: a place, children, and the components that give it behaviour.</summary>
public sealed class Node : Transform, IDestructible
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private Node? _parent;
    private Life _life;
    private bool _isHeld;

    /// <summary>Without a parent the node stands at the top of the active scene.</summary>
    public Node(string name, Node? parent = null) : this(name, parent ?? Scenes.Home, held: false)
    {
    }

    /// <summary>A held node counts as inactive until it is released, so that a whole tree can be built before any of it runs.</summary>
    internal Node(string name, Node? parent, bool held)
    {
        Name = name;
        _isHeld = held;
        IsSceneRoot = parent is null;
        if (parent is { _life: Life.Dead })
            _life = Life.Dead;
        else if (parent is not null)
            AttachTo(parent);
        ActiveInHierarchy = ShouldBeActive;
    }

    private enum Life { Living, Dying, Dead }

    public string Name { get; set; }

    public Layer Layer { get; set; }

    public bool ActiveSelf { get; private set; } = true;

    public bool ActiveInHierarchy { get; private set; }

    public bool IsDestroyed => _life != Life.Living;

    /// <summary>None for a node at the top of its scene.</summary>
    public Node? Parent => _parent is { IsSceneRoot: false } ? _parent : null;

    public Node Root => Parent?.Root ?? this;

    /// <summary>A snapshot, so a loop may destroy what it walks.</summary>
    public Node[] Children => [.. _children];

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(_components);

    public int ChildCount => _children.Count;

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => _parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (IsDestroyed || _parent is null || value == SiblingIndex)
                return;
            _parent._children.Remove(this);
            _parent._children.Insert(Math.Clamp(value, 0, _parent._children.Count), this);
            _parent.Tell(static component => component.ChildrenChanged());
        }
    }

    internal bool IsSceneRoot { get; }

    private protected override Transform? Above => Parent;

    private protected override bool IsWritable => _life != Life.Dead;

    private bool ShouldBeActive => ActiveSelf && !_isHeld && !IsDestroyed && (_parent?.ActiveInHierarchy ?? IsSceneRoot);

    public override string ToString() => Path;

    public Node Child(int index) => _children[index];

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>The set-up runs before the component's <c>OnCreate</c>.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new() => Add(new T(), setUp);

    public T Add<T>(T component, Action<T>? setUp = null) where T : Component
    {
        component.AttachTo(this);
        if (!IsDestroyed)
            _components.Add(component);
        setUp?.Invoke(component);
        component.Create();
        component.FollowActivity();
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T wanted)
                return wanted;
        }

        return null;
    }

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}: add one where it is built.");

    /// <summary>On this node first, then on its ancestors.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>On this node first, then below it in hierarchy order, inactive nodes included.</summary>
    public T? GetBelow<T>() where T : class
    {
        var found = Get<T>();
        for (var i = 0; found is null && i < _children.Count; i++)
            found = _children[i].GetBelow<T>();
        return found;
    }

    /// <summary>On this node and below it, parents before children, inactive nodes included.</summary>
    public List<T> AllBelow<T>() where T : class => Collect<T>([]);

    private List<T> Collect<T>(List<T> found) where T : class
    {
        foreach (var component in _components)
        {
            if (component is T wanted)
                found.Add(wanted);
        }

        foreach (var child in _children)
            child.Collect(found);
        return found;
    }

    /// <summary>By a relative path such as "Panel/Title". Inactive nodes are found too.</summary>
    public Node? Find(string path)
    {
        var parts = path.Split('/', 2);
        return _children.Where(child => child.Name == parts[0])
            .Select(child => parts.Length == 1 ? child : child.Find(parts[1]))
            .FirstOrDefault(found => found is not null);
    }

    public bool IsBelow(Node ancestor) => this == ancestor || (_parent?.IsBelow(ancestor) ?? false);

    public void SetActive(bool active)
    {
        if (IsDestroyed || active == ActiveSelf)
            return;
        ActiveSelf = active;
        RefreshActivity();
        _parent?.Tell(static component => component.ChildrenChanged());
    }

    /// <summary>Keeps the world pose or the local values. Without a parent the node goes to the top of the active scene.</summary>
    public void SetParent(Node? parent, bool keepWorld = true)
    {
        parent ??= Scenes.Home;
        if (IsDestroyed || parent == _parent)
            return;
        if (parent.IsBelow(this))
            throw new InvalidOperationException($"\"{Path}\" cannot be put below itself.");
        if (parent._life == Life.Dead)
            return;
        var position = Position;
        var rotation = Rotation;
        var scale = WorldScale;
        Detach();
        AttachTo(parent);
        ForgetWorldBelow();
        if (keepWorld)
            SetLocal(parent.ToLocal(position), Quaternion.Conjugate(parent.Rotation) * rotation, ScaleWithin(parent, scale));
        TellBelow(static component => component.ParentChanged());
        Moved();
        RefreshActivity();
    }

    // Along an axis on which the parent is scaled to 0, no local scale gives the wanted one, so the present one is kept.
    private Vector3 ScaleWithin(Node parent, Vector3 worldScale)
    {
        var flatAxes = Vector3.Equals(parent.WorldScale, Vector3.Zero);
        return Vector3.ConditionalSelect(flatAxes, LocalScale, Numbers.Divide(worldScale, parent.WorldScale));
    }

    /// <summary>Keeps the whole tree that this node belongs to.</summary>
    public void KeepAcrossScenes() => Root.SetParent(Scenes.Kept, keepWorld: false);

    /// <summary>Disables and destroys the whole tree inside the call. Doing it twice is harmless.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        SetLife(Life.Dying);
        RefreshActivity();
        var components = AllBelow<Component>();
        components.ForEach(static component => component.NotifyDestroyed());
        Detach();
        SetLife(Life.Dead);
        components.ForEach(static component => component.CancelToken());
    }

    /// <summary>After that many seconds of scaled time.</summary>
    public void Destroy(float delay)
    {
        if (delay > 0)
            DestroyLater(delay).Detach();
        else
            Destroy();
    }

    private async Task DestroyLater(float delay)
    {
        await Wait.Seconds(delay);
        Destroy();
    }

    private void SetLife(Life life)
    {
        _life = life;
        foreach (var child in _children)
            child.SetLife(life);
        if (life != Life.Dead)
            return;
        _children.Clear();
        _components.Clear();
    }

    internal void Release()
    {
        _isHeld = false;
        RefreshActivity();
        _parent?.Tell(static component => component.ChildrenChanged());
    }

    internal void Remove(Component component) => _components.Remove(component);

    private void AttachTo(Node parent)
    {
        _parent = parent;
        parent._children.Add(this);
        parent.Tell(static component => component.ChildrenChanged());
    }

    private void Detach()
    {
        var parent = _parent;
        parent?._children.Remove(this);
        parent?.Tell(static component => component.ChildrenChanged());
    }

    /// <summary>Every component of the tree gets its <c>OnCreate</c> before any of them gets its <c>OnEnable</c>.</summary>
    private void RefreshActivity()
    {
        if (ShouldBeActive == ActiveInHierarchy)
            return;
        SpreadActivity();
        var components = AllBelow<Component>();
        components.ForEach(static component => component.Create());
        components.ForEach(static component => component.FollowActivity());
    }

    private void SpreadActivity()
    {
        ActiveInHierarchy = ShouldBeActive;
        foreach (var child in _children)
            child.SpreadActivity();
    }

    private protected override void Moved()
    {
        ForgetWorldBelow();
        TellBelow(static component => component.TransformChanged());
    }

    private void ForgetWorldBelow()
    {
        ForgetWorld();
        foreach (var child in _children)
            child.ForgetWorldBelow();
    }

    private void TellBelow(Action<Component> news)
    {
        Tell(news);
        for (var i = 0; i < _children.Count; i++)
            _children[i].TellBelow(news);
    }

    private void Tell(Action<Component> news)
    {
        for (var i = 0; i < _components.Count; i++)
            news(_components[i]);
    }
}
