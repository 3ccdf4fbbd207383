using System.Collections.Concurrent;

namespace Vantrel.Engine.Lifetime;

/// <summary>Every <see cref="HostLocal{T}"/> that holds a value.</summary>
internal static class HostState
{
    private static readonly ConcurrentStack<IHostState> _filled = [];

    public static void Add(IHostState state) => _filled.Push(state);

    /// <summary>Disposes the values, newest first, and only then forgets them, so that one may still use another as it ends.</summary>
    public static void Clear(Action<Action> guard)
    {
        List<IHostState> disposed = [];
        while (_filled.TryPop(out var state))
        {
            disposed.Add(state);
            guard(state.Dispose);
        }

        disposed.ForEach(state => state.Forget());
    }
}
