using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;

namespace Vantrel.Game.Tracking.RemoteEvents;

/// <summary>A remote value. At every start it is copied into a file named after its key, where a feature reads it later.</summary>
public sealed class BaseEvent
{
    [Stored("key")] public string Key { get; init; } = "";
    [Stored("defalutValue")] public string DefaultValue { get; init; } = "";
    [Stored("value")] public string Value { get; private set; } = "";

    public void GetConfigValue(IRemoteConfig? remoteConfig) =>
        Value = (remoteConfig?.GetValue(Key) is { Source: not ValueSource.None } found ? found.StringValue : DefaultValue).Trim();
}
