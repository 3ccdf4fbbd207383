namespace Vantrel.Engine.Reactive;

/// <summary>
/// Handlers in order of subscription. A walk sees those that were there when it began and skips any that have left since,
/// so a handler may subscribe, unsubscribe or publish again.
/// </summary>
internal sealed class Subscribers<THandler>
{
    private readonly Lock _gate = new();

    public Entry[] Snapshot { get; private set; } = [];

    public Entry Add(THandler handler)
    {
        var entry = new Entry(this, handler);
        lock (_gate)
            Snapshot = [.. Snapshot, entry];
        return entry;
    }

    public sealed class Entry(Subscribers<THandler> owner, THandler handler) : IDisposable
    {
        public THandler Handler => handler;
        public bool IsActive { get; private set; } = true;

        public void Dispose()
        {
            IsActive = false;
            lock (owner._gate)
                owner.Snapshot = Array.FindAll(owner.Snapshot, entry => entry != this);
        }
    }
}
