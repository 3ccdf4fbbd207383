using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;

namespace Vantrel.Game.Tracking;

/// <summary>Writes each of its events with the value that remote configuration holds when the game starts.</summary>
public sealed class RemoteEventConfigController : Component
{
    public List<BaseEvent> Events { get; set; } = [];

    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnStart()
    {
        var remoteConfig = D.Resolve<IRemoteConfig>();
        foreach (var remoteEvent in Events)
        {
            remoteEvent.GetConfigValue(remoteConfig);
            new RemoteEventJsonStorage(remoteEvent.Key).Save(remoteEvent);
        }
    }
}

/// <summary>A remote value. At every start it is copied into a file named after its key, where a feature reads it later.</summary>
public sealed class BaseEvent
{
    [Stored("key")] public string Key { get; init; } = "";
    [Stored("defalutValue")] public string DefaultValue { get; init; } = "";
    [Stored("value")] public string Value { get; private set; } = "";

    public void GetConfigValue(IRemoteConfig? remoteConfig) =>
        Value = (remoteConfig?.GetValue(Key) is { Source: not ValueSource.None } found ? found.StringValue : DefaultValue).Trim();
}

/// <summary>
/// The file of one <see cref="BaseEvent"/>. If the file is missing, the event is empty and its reader uses a default of its own.
/// </summary>
public sealed class RemoteEventJsonStorage(string key) : JsonFile<BaseEvent>(key)
{
    protected override string Format(BaseEvent record) => Json.Write(record, indented: true);
}
