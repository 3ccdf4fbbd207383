namespace Vantrel.Engine.Interface.Controls;

/// <summary>A control with which the player chooses a value.</summary>
public abstract class ValueControl<T> : Control where T : struct, IEquatable<T>
{
    private T _value;

    public GameEvent<T> Changed { get; } = new();

    public T Value
    {
        get => _value;
        set
        {
            var before = _value;
            SetSilently(value);
            if (!_value.Equals(before))
                Changed.Invoke(_value);
        }
    }

    public void SetSilently(T value)
    {
        _value = Limit(value);
        ShowValue();
    }

    /// <summary>The nearest value that can be chosen.</summary>
    protected abstract T Limit(T value);

    protected abstract void ShowValue();
}
