using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Reporting;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>
/// A sink: it hands events and user properties to one outside service. Until that is ready they wait here,
/// and then the properties go first, so that they apply to the events.
/// </summary>
internal abstract class AnalysisServiceBase(string name, ServiceSetting? setting, ILogger moduleLogger) : ServiceBase<AnalysisModule>
{
    private readonly Queue<EventInfo> _events = [];
    private readonly Queue<UserProperty> _properties = [];

    public override ServiceSetting? ServiceSetting => setting;
    public override ILogger Logger { get; } = new ServiceLogger(moduleLogger, name, setting);
    public abstract AnalysisPlatform Platform { get; }

    public void Receive(EventInfo info)
    {
        if (!InitSucceed)
        {
            Logger.Warn($"{"EVENT_NO_SEND",-16} : {info.EventName} => {Queued("event")}");
            _events.Enqueue(info);
        }
        else if (info.IsSensitivity && Module.PrivacyIsRefused)
            Logger.Warn($"{"EVENT_NO_SEND",-16} : {info.EventName} => User disagrees with privacy");
        else
        {
            Logger.Info($"{"EVENT_SEND",-16} : {info}");
            OnSendEvent(info.EventName, info.Parameters);
        }
    }

    public void Receive(UserProperty property)
    {
        if (InitSucceed)
        {
            Logger.Info($"{"USER_PROPERTY_SET",-20} : {property.Key} => {property.Value}");
            OnSetUserProperty(property);
        }
        else
        {
            Logger.Warn($"{"USER_PROPERTY_NO_SET",-20} : {property.Key} => {Queued("user property")}");
            _properties.Enqueue(property);
        }
    }

    protected static string Queued(string what) => $"The {what} has been added to the waiting queue and will be sent after initialization";

    protected abstract void OnSendEvent(string eventName, IReadOnlyList<EventParameter> parameters);

    protected abstract void OnSetUserProperty(UserProperty property);

    // On the main thread as a whole, so that no new event can overtake those that wait.
    public override void SetStatus(ServiceStatus status) => MainThread.Run(() =>
    {
        base.SetStatus(status);
        Logger.Info($"Init : {status}");
        if (InitSucceed)
            OnInitSucceed();
    });

    protected virtual void OnInitSucceed()
    {
        Replay(_properties, Receive);
        Replay(_events, Receive);
    }

    protected static void Replay<T>(Queue<T> waiting, Action<T> receive)
    {
        while (waiting.TryDequeue(out var entry))
            Log.Guard(entry, receive);
    }
}
