using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Core.Switches;

/// <summary>What one value of a configuration key switches on, and the event that it raises.</summary>
public sealed record ControlChannels(string Value, IReadOnlyList<BoolReactiveChannel>? ActiveChannel = null, GameEvent? ActiveEvent = null)
{
    public bool IsValid => !string.IsNullOrWhiteSpace(Value);
}

/// <summary>Turns the value of a configuration key into switches and an event.</summary>
public class ScriptableRemoteConfig : SettingsAsset
{
    public required string ConfigKey { get; set; }

    public string DefaultValue { get; set; } = "";

    public IReadOnlyList<ControlChannels> ControlChannels { get; set; } = [];

    public virtual void ReadValue(string value)
    {
        if (ControlChannels.FirstOrDefault(channels => channels.Value == value) is { IsValid: true } match)
            HandleReadValue(match);
    }

    protected virtual void HandleReadValue(ControlChannels channels)
    {
        foreach (var channel in channels.ActiveChannel ?? [])
            channel.Value = true;
        channels.ActiveEvent?.Invoke();
    }
}

/// <summary>A configuration that ignores every value while its condition is false. Nothing in the game uses it.</summary>
public sealed class ConditionalRemoteConfig : ScriptableRemoteConfig
{
    public required BoolReference Conditional { get; set; }

    public override void ReadValue(string value)
    {
        if (Conditional.Value)
            base.ReadValue(value);
    }
}

/// <summary>A configuration whose key names a local experiment and whose values are its groups.</summary>
public sealed class ScriptableLocalConfig : ScriptableRemoteConfig;
