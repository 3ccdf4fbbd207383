namespace Vantrel.Engine.Lifetime;

/// <summary>
/// Static state that lasts as long as one host: made at first use, disposed and forgotten when the host ends.
/// It lets a test start the game a second time in one process.
/// </summary>
public sealed class HostLocal<T>(Func<T> create) : IHostState
{
    private readonly Lock _gate = new();
    private T _value = default!;
    private volatile bool _hasValue;

    public T Value
    {
        get => _hasValue ? _value : Create();
        set
        {
            lock (_gate)
            {
                _value = value;
                if (!_hasValue)
                    HostState.Add(this);
                _hasValue = true;
            }
        }
    }

    private T Create()
    {
        lock (_gate)
            return _hasValue ? _value : Value = create();
    }

    void IHostState.Dispose() => (_value as IDisposable)?.Dispose();

    void IHostState.Forget()
    {
        lock (_gate)
        {
            _hasValue = false;
            _value = default!;
        }
    }
}
