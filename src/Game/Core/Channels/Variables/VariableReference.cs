namespace Vantrel.Game.Core.Channels.Variables;

/// <summary>A setting that is either a constant or the current value of a variable asset.</summary>
public abstract class VariableReference<T> where T : struct
{
    public T ConstantValue { get; init; }

    public Variable<T>? Variable { get; init; }

    public bool UseConstant => Variable == null;

    public T Value => Variable?.Value ?? ConstantValue;
}
