using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Tracking.Authored;

/// <summary>A parameter whose value is looked up when its event is sent.</summary>
public abstract class ScriptableEventParameter : SettingsAsset
{
    public string ParameterName { get; set; } = "";

    public abstract EventParameter GetEventParameter();
}

public sealed class IntEventParameter : ScriptableEventParameter
{
    public required IntReactiveChannel IntReactiveChannel { get; init; }

    public override EventParameter GetEventParameter() => (ParameterName, IntReactiveChannel.Value);
}
