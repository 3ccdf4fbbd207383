namespace Vantrel.Engine.Reactive;

/// <summary>Holds subscriptions that end together, in order of adding. What is added to a disposed bag ends at once.</summary>
public sealed class Bag : IDisposable
{
    private readonly List<IDisposable> _items = [];

    public bool IsDisposed { get; private set; }

    public void Add(IDisposable item)
    {
        if (IsDisposed)
            item.Dispose();
        else
            _items.Add(item);
    }

    /// <summary>Ends everything in the bag and leaves it open for more.</summary>
    public void Clear()
    {
        var items = _items.ToArray();
        _items.Clear();
        foreach (var item in items)
            item.Dispose();
    }

    public void Dispose()
    {
        IsDisposed = true;
        Clear();
    }
}
