using System.Text.Json;
using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Reporting;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>Counts the events that analytics sends towards the remotely configured core events.</summary>
public sealed class CoreEventReporter : IExtension
{
    private static readonly HostLocal<GameEvent> _everyMinute = new(() => new());
    private readonly CoreEventSetting? _setting = SerializeSetting.LoadSetting<CoreEventSetting>();

    public ExtensionSetting? ExtensionSetting => _setting;

    public static void InstallTicker() => MinuteTicker.Install(_everyMinute.Value);

    public void Init() => Run(_setting!).Detach();

    private static async Task Run(CoreEventSetting setting)
    {
        var outlets = Outlets.Resolve(ModuleLogger.For<CoreEventSetting>("D_CORE_EVENT"));
        List<EventInfo> early = [];
        outlets.Analysis.OnSendEvent += early.Add;
        var conditions = await LoadConditions(setting, outlets.Logger);
        var file = new RecordFile<CoreEventRecord>(setting.CoreEventRecordStoragePath);
        file.Data.Init(conditions);
        // The windows count from the record's start, which is fixed only once it is on disk.
        file.Save();
        outlets.Analysis.OnSendEvent -= early.Add;
        outlets.Analysis.OnSendEvent += info => RecordEvent(info, file, outlets);
        early.ForEach(info => RecordEvent(info, file, outlets));
        _everyMinute.Value.AddListener(() => CheckReportTime(file, outlets));
    }

    /// <summary>The remote conditions if there are any; else those of an earlier run.</summary>
    private static async Task<List<CoreEventCondition>> LoadConditions(CoreEventSetting setting, ILogger logger)
    {
        var file = new RecordFile<StoredList<CoreEventCondition>>(setting.CoreEventConditionsStoragePath);
        if (D.Resolve<IRemoteConfig>() is not { } remote || await remote.GetFetchResultAsync() != FetchResult.Success)
            return file.Data.DataList;
        try
        {
            if (JsonMap.Read<List<CoreEventCondition>>(remote.GetValue(setting.RemoteConfigKey).StringValue) is { } conditions)
            {
                file.Data.DataList = conditions;
                file.Save();
            }
        }
        catch (JsonException error)
        {
            logger.Error(error);
        }
        return file.Data.DataList;
    }

    private static void RecordEvent(EventInfo info, RecordFile<CoreEventRecord> file, Outlets outlets)
    {
        if (!file.Data.Contains(info.EventName))
            return;
        file.Data.RecordEvent(info.EventName, outlets);
        file.Save();
    }

    private static void CheckReportTime(RecordFile<CoreEventRecord> file, Outlets outlets)
    {
        if (file.Data.CheckReportTime(outlets))
            file.Save();
    }
}
