using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>The analytics module, as its sinks see it.</summary>
internal interface IAnalysisModule : IModule, IAnalysis, IAttribution, ICrash, IPrivacy;

/// <summary>A sink for events and user properties.</summary>
internal interface IAnalysisService
{
    AnalysisPlatform Platform { get; }

    void OnSendEvent(EventInfo eventInfo);

    void OnSetUserProperty(PropertyInfo property);
}

/// <summary>
/// A sink: it hands events and user properties to one outside service. Until that is ready they wait here,
/// and then the properties go first, so that they apply to the events.
/// </summary>
internal abstract class AnalysisServiceBase(ServiceSetting? setting, ILogger logger) : ServiceBase<IAnalysisModule>, IAnalysisService
{
    private Queue<EventInfo> EventWaitQueue { get; } = [];

    private Queue<PropertyInfo> PropertyWaitQueue { get; } = [];

    public override ServiceSetting? ServiceSetting => setting;
    public override ILogger Logger => logger;
    public abstract AnalysisPlatform Platform { get; }

    public void OnSendEvent(EventInfo info)
    {
        if (!InitSucceed)
        {
            Logger.LogEventNoSend(info.EventName, Queued("event"));
            EventWaitQueue.Enqueue(info);
        }
        else if (info.IsSensitivity && Module.PrivacyIsRefused)
            Logger.LogEventNoSend(info.EventName, "User disagrees with privacy");
        else
        {
            Logger.LogEvent(info);
            OnSendEvent(info.EventName, info.Parameters);
        }
    }

    public void OnSetUserProperty(PropertyInfo property)
    {
        if (InitSucceed)
        {
            Logger.LogUserProperty(property);
            OnSetUserProperty(property.Key, property.Value);
        }
        else
        {
            Logger.LogUserPropertyNoSet(property.Key, Queued("user property"));
            PropertyWaitQueue.Enqueue(property);
        }
    }

    protected static string Queued(string what) => $"The {what} has been added to the waiting queue and will be sent after initialization";

    protected abstract void OnSendEvent(string eventName, IReadOnlyList<EventParameter> parameters);

    protected abstract void OnSetUserProperty(string key, string value);

    // The status is set and the queues are replayed in one go on the main thread, so that no new event overtakes those that wait.
    public override void SetStatus(ServiceStatus status) => MainThread.Run(() =>
    {
        base.SetStatus(status);
        Logger.Info($"Init : {status}");
        if (InitSucceed)
            OnInitSucceed();
    });

    protected virtual void OnInitSucceed()
    {
        Replay(PropertyWaitQueue, OnSetUserProperty);
        Replay(EventWaitQueue, OnSendEvent);
    }

    protected static void Replay<T>(Queue<T> waiting, Action<T> receive)
    {
        while (waiting.TryDequeue(out var entry))
            Log.Guard(entry, receive);
    }
}
