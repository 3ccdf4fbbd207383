namespace Vantrel.Engine.Reactive;

/// <summary>Holds one subscription and ends it when the next one comes. What is put into a disposed slot ends at once.</summary>
public sealed class SerialSlot : IDisposable
{
    private bool _isDisposed;

    public IDisposable? Current
    {
        get;
        set
        {
            var old = field;
            field = _isDisposed ? null : value;
            if (old != field)
                old?.Dispose();
            if (_isDisposed)
                value?.Dispose();
        }
    }

    public void Clear() => Current = null;

    public void Dispose()
    {
        _isDisposed = true;
        Clear();
    }
}
