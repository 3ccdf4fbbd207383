/*
 * Holds listeners in an array that is replaced, not changed, on every addition and removal.
 * Writers swap it under a lock, while a walk keeps the array it started with and needs none. Each
 * registration is an Entry, which is also the handle that removes it when disposed.
 */
namespace Vantrel.Engine.Signals;

/// <summary>
/// Listeners in order of registration. A walk sees a snapshot and allocates nothing:
/// one removed meanwhile is skipped, one added meanwhile is met from the next walk on.
/// </summary>
public sealed class Listeners<T> where T : class
{
    private readonly Lock _gate = new();
    private Entry[] _entries = [];

    public IDisposable Add(T listener) => Insert(int.MaxValue, listener);

    public IDisposable Insert(int index, T listener)
    {
        var entry = new Entry(this, listener);
        lock (_gate)
        {
            // Add passes int.MaxValue, which this cuts down to the end of the array.
            index = Math.Min(index, _entries.Length);
            _entries = [.. _entries.AsSpan(0, index), entry, .. _entries.AsSpan(index)];
        }

        return entry;
    }

    /// <summary>
    /// Of equal listeners the latest goes first: A, B, A becomes A, B. An unknown one is ignored.
    /// </summary>
    public void Remove(T listener) => Array.FindLast(_entries, entry => listener.Equals(entry.Listener))?.Dispose();

    public Walk GetEnumerator() => new(this);

    public struct Walk(Listeners<T> listeners)
    {
        private readonly Entry[] _snapshot = listeners._entries;
        private int _next;

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (_next < _snapshot.Length)
            {
                if (_snapshot[_next++].Listener is not { } listener)
                    continue;
                Current = listener;
                return true;
            }

            return false;
        }
    }

    private sealed class Entry(Listeners<T> owner, T listener) : IDisposable
    {
        public T? Listener { get; private set; } = listener;

        public void Dispose()
        {
            // Cleared before the array is replaced, because walks under way still hold this entry
            // and skip it only when it is null.
            Listener = null;
            lock (owner._gate)
                owner._entries = Array.FindAll(owner._entries, static entry => entry.Listener is not null);
        }
    }
}
