using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Game.Tracking.RemoteEvents;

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
