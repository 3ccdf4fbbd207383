namespace Vantrel.Game.Core.Channels.Variables;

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
