using System.Text.Json;
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>Counts the events that analytics sends towards the remotely configured core events.</summary>
[Extension]
public sealed class CoreEventReporter : IExtension
{
    private static readonly HostLocal<GameEvent> _everyMinute = new(() => new());

    private readonly CoreEventSetting? _setting = SerializeSetting.LoadSetting<CoreEventSetting>();
    private readonly List<EventInfo> _eventInfos = [];

    public ExtensionSetting? ExtensionSetting => _setting;

    // The settings are not null here: these properties are first read in Init, which the kernel calls only when there are settings.
    private RecordFile<CoreEventRecord> CoreEventRecordStorage => field ??= new(_setting!.CoreEventRecordStoragePath);

    private RecordFile<CoreEventConditions> CoreEventConditionsStorage => field ??= new(_setting!.CoreEventConditionsStoragePath);

    private Outlets Outlets => field ??= Outlets.Resolve(new CoreEventLogger());

    public static void InstallTicker() => MonoUtil.Install(_everyMinute.Value);

    public void Init() => Start().Detach();

    private async Task Start()
    {
        Outlets.Analysis.OnSendEvent += RecordEventToQueue;
        if (D.Resolve<IRemoteConfig>() is { } remote && await remote.GetFetchResultAsync() == FetchResult.Success)
            ReplaceConditions(remote.GetValue(_setting!.RemoteConfigKey).StringValue);
        CoreEventRecordStorage.Data.Init(CoreEventConditionsStorage.Data.DataList);
        // The time windows count from when the record was made. It is saved at once, or the next run would make it anew.
        CoreEventRecordStorage.Save();

        Outlets.Analysis.OnSendEvent -= RecordEventToQueue;
        Outlets.Analysis.OnSendEvent += RecordEvent;
        _eventInfos.ForEach(RecordEvent);
        _eventInfos.Clear();
        _everyMinute.Value.AddListener(OnCheckEventReportTimeEvent);
    }

    private void RecordEventToQueue(EventInfo info) => _eventInfos.Add(info);

    /// <summary>An empty or malformed text leaves the conditions of an earlier run in force.</summary>
    private void ReplaceConditions(string text)
    {
        try
        {
            if (JsonMap.Read<List<CoreEventCondition>>(text) is not { } conditions)
                return;
            CoreEventConditionsStorage.Data.DataList = conditions;
            CoreEventConditionsStorage.Save();
        }
        catch (JsonException error)
        {
            Outlets.Logger.Error(error);
        }
    }

    private void RecordEvent(EventInfo info)
    {
        if (!CoreEventRecordStorage.Data.Contains(info.EventName))
            return;
        CoreEventRecordStorage.Data.RecordEvent(info.EventName, Outlets);
        CoreEventRecordStorage.Save();
    }

    private void OnCheckEventReportTimeEvent()
    {
        if (CoreEventRecordStorage.Data.CheckReportTime(Outlets))
            CoreEventRecordStorage.Save();
    }
}

/// <summary>Where the core events' conditions come from, and the files in which they and their counts are kept.</summary>
public sealed class CoreEventSetting : ExtensionSetting
{
    public string RemoteConfigKey { get; set; } = "core_event_config";
    public string CoreEventRecordStoragePath { get; set; } = "CoreEventRecord";
    public string CoreEventConditionsStoragePath { get; set; } = "CoreEventConditions";
}

/// <summary>The logger of the core events.</summary>
internal sealed class CoreEventLogger() : ModuleLogger("D_CORE_EVENT", LevelOf<CoreEventSetting>());
