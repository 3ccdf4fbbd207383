namespace Vantrel.Game.Core.Channels.Variables;

/// <summary>A plain shared value, never saved, that starts every run at its initial value.</summary>
public abstract class Variable<T> : SettingsAsset where T : struct
{
    public T InitialValue { get; set => Value = field = value; }

    public T Value { get; set; }

    protected override void OnEnable() => Value = InitialValue;
}
