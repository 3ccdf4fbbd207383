namespace Vantrel.Game.Core.Channels;

/// <summary>A watched value that scenes and logics share as an asset. Each enabling sets it back to its initial value.</summary>
public abstract class ReactiveChannel<T> : SettingsAsset
{
    private Value<T>? _value;

    public T InitialValue { get; set; } = default!;

    public Value<T> ReactiveProperty => _value ??= new Value<T>(InitialValue);

    public T Value
    {
        get => ReactiveProperty.Value;
        set => ReactiveProperty.Value = value;
    }

    protected override void OnEnable() => Value = InitialValue;

    protected override void OnDisable()
    {
        _value?.Dispose();
        _value = null;
    }
}
