namespace Vantrel.Game.Core.Channels;

/// <summary>A plain shared value, never saved, that starts every run at its initial value.</summary>
public abstract class Variable<T> : SettingsAsset where T : struct
{
    public T InitialValue { get; set => Value = field = value; }

    public T Value { get; set; }

    protected override void OnEnable() => Value = InitialValue;
}

public sealed class BoolVariable : Variable<bool>;

public sealed class FloatVariable : Variable<float>;

public sealed class IntVariable : Variable<int>;

/// <summary>A setting that is either a constant or the current value of a variable asset.</summary>
public abstract class VariableReference<T> where T : struct
{
    public T ConstantValue { get; init; }

    public Variable<T>? Variable { get; init; }

    public bool UseConstant => Variable is null;

    public T Value => Variable?.Value ?? ConstantValue;
}

public sealed class BoolReference : VariableReference<bool>;

public sealed class FloatReference : VariableReference<float>;

public sealed class IntReference : VariableReference<int>;

/// <summary>One of two texts, chosen by a switch.</summary>
public sealed class StringVariableReference : SettingsAsset
{
    public required BoolReactiveChannel BoolVariable { get; set; }

    /// <summary>The text while the switch is off.</summary>
    public string ConstantValue { get; set; } = "";

    /// <summary>The text while the switch is on.</summary>
    public string VariableValue { get; set; } = "";

    public bool SwitchState => BoolVariable.Value;

    public string Value => SwitchState ? VariableValue : ConstantValue;
}
