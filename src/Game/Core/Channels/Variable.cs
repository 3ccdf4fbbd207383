namespace Vantrel.Game.Core.Channels;

/// <summary>A plain shared value, never saved, that starts every run at its initial value.</summary>
public abstract class Variable<T> : SettingsAsset where T : struct
{
    public T InitialValue { get; set => Value = field = value; }

    public T Value { get; set; }

    protected override void OnEnable() => Value = InitialValue;
}

public sealed class BoolVariable : Variable<bool>;

public sealed class IntVariable : Variable<int>;

public sealed class FloatVariable : Variable<float>;
