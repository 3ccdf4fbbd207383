/*
 * Gives components their starts and recurring calls. Component.Create enters each one through Add,
 * which lists it under the recurring hooks its type overrides, and FollowActivity queues it for
 * its start. Start drains that queue, and until a component has started, Hook.Call passes it over.
 * AfterUpdate also clears destroyed components from the lists.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Vantrel.Engine.SceneGraph;

/// <summary>Calls the components' recurring hooks, in order of creation.</summary>
internal sealed class ComponentSchedule
{
    private static readonly HostLocal<ComponentSchedule> _current = new(() => new ComponentSchedule());

    private readonly PriorityQueue<Component, long> _starts = new();
    private readonly Hook _fixedUpdate = new("OnFixedUpdate");
    private readonly Hook _update = new("OnUpdate");
    private readonly Hook _afterUpdate = new("OnAfterUpdate");
    private readonly Hook _focus = new("OnFocus");
    private readonly Hook _pause = new("OnPause");
    private long _created;

    public static ComponentSchedule Current => _current.Value;

    public bool HasStarts => _starts.Count > 0;

    /// <summary>Answers the component's place in the order of creation.</summary>
    public long Add(Component component)
    {
        foreach (var hook in (ReadOnlySpan<Hook>)[_fixedUpdate, _update, _afterUpdate, _focus, _pause])
            hook.AddIfOverridden(component);
        return _created++;
    }

    /// <summary>
    /// Create must have set the order already. A component switched off before its turn leaves the
    /// queue unstarted and is queued again when next enabled; RunStart ignores a second entry for
    /// one already started.
    /// </summary>
    public void QueueStart(Component component) => _starts.Enqueue(component, component.CreationOrder);

    public void Start()
    {
        // What an OnStart creates and enables joins the queue and is started in this same loop.
        while (_starts.TryDequeue(out var component, out _))
            component.RunStart();
    }

    public void FixedUpdate() => _fixedUpdate.Call(static component => component.RunFixedUpdate());

    public void Update() => _update.Call(static component => component.RunUpdate());

    public void AfterUpdate()
    {
        _afterUpdate.Call(static component => component.RunAfterUpdate());
        // Removal waits until the walk above is over, since it would shift the indexes that Call
        // uses.
        foreach (var hook in (ReadOnlySpan<Hook>)[_fixedUpdate, _update, _afterUpdate, _focus, _pause])
            hook.DropDestroyed();
    }

    public void Focus(bool focused) => _focus.Call(component => component.RunFocus(focused));

    public void Pause(bool paused) => _pause.Call(component => component.RunPause(paused));

    /// <summary>Most components override none of these hooks, so each hook lists only those that do.</summary>
    private sealed class Hook(string method)
    {
        private static readonly ConcurrentDictionary<(Type Type, string Method), bool> _overridden = [];

        private readonly List<Component> _components = [];

        public void AddIfOverridden(Component component)
        {
            if (_overridden.GetOrAdd((component.GetType(), method), static key => Overrides(key.Type, key.Method)))
                _components.Add(component);
        }

        /// <summary>
        /// Reflection reports the type that last overrode a method, so a hook left alone reports
        /// Component and gives false.
        /// </summary>
        private static bool Overrides(Type type, string method) => type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic)
            .Any(found => found.Name == method && found.DeclaringType != typeof(Component));

        public void Call(Action<Component> call)
        {
            // The count is taken first, so a component added by a hook waits for the next call.
            for (int i = 0, count = _components.Count; i < count; i++)
            {
                if (_components[i] is { IsStarted: true, IsActiveAndEnabled: true } component)
                    Log.Guard(component, call);
            }
        }

        public void DropDestroyed() => _components.RemoveAll(static component => component.IsDestroyed);
    }
}
