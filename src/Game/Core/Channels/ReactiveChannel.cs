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

public sealed class BoolReactiveChannel : ReactiveChannel<bool>;

public sealed class IntReactiveChannel : ReactiveChannel<int>;

/// <summary>Says whether an event, such as the race, is switched on.</summary>
public sealed class ActiveChannel : ReactiveChannel<bool>
{
    public Value<bool> IsActivated => ReactiveProperty;
}

/// <summary>The player's name on its way from the name dialog to the settings screen and the profile.</summary>
public sealed class NickNameChannel : ReactiveChannel<string?>
{
    public Value<string?> NickName => ReactiveProperty;
}
