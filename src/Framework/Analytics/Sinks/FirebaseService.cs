/*
 * Connects the analytics module to the backend SDK. Init subscribes to crash keys and begins the
 * asynchronous start of the SDK, whose result becomes the service's status. Crash keys and user
 * ids that come before a successful start wait in two queues. OnInitSucceed asks for the install
 * referrer, replays both queues through the handlers that filled them, and then lets the base
 * class finish.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink that also makes crash reports.</summary>
internal interface ICrashService
{
    void OnSetUserId(string identifier);
}

/// <summary>The backend's sink. It also takes the crash reports' facts, and reports the install referrer.</summary>
internal sealed class FirebaseService(ServiceSetting? setting) : AnalysisServiceBase(setting, new FirebaseLogger(setting)), ICrashService
{
    private readonly Queue<string> _crashUserIdWaitQueue = [];

    private Queue<CrashKey> CrashKeyWaitQueue { get; } = [];

    public override AnalysisPlatform Platform => AnalysisPlatform.Firebase;

    private static IBackendSdk Sdk => FirebaseUtil.Sdk;

    protected override void Init(IAnalysisModule module)
    {
        // Subscribed before the start, so that keys set while the SDK is still starting reach the
        // queue.
        module.OnSetCrashKey += OnSetCrashKey;
        Start().Detach();
    }

    private async Task Start()
    {
        var result = await FirebaseUtil.Init();
        SetStatus(result == InitResult.Success ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);
    }

    protected override void OnInitSucceed()
    {
        var referrer = new FirebaseReferrerCallback(Module, AnalysisLogger.Instance);
        Log.Guard(() => Sdk.GetReferrer(referrer.OnSuccess, referrer.OnError));
        // Both handlers queue an item again while InitSucceed is false, so the status must already
        // be set when the queues are replayed.
        Replay(CrashKeyWaitQueue, OnSetCrashKey);
        Replay(_crashUserIdWaitQueue, OnSetUserId);
        base.OnInitSucceed();
    }

    protected override void OnSendEvent(string eventName, IReadOnlyList<EventParameter> parameters) => Sdk.LogEvent(eventName, parameters);

    protected override void OnSetUserProperty(string key, string value) => Sdk.SetUserProperty(key, value);

    private void OnSetCrashKey(CrashKey crashKey)
    {
        if (InitSucceed)
        {
            Logger.LogCrashKey(crashKey);
            Sdk.SetCrashKey(crashKey.Key, crashKey.Value);
        }
        else
        {
            Logger.LogCrashKeyNoSet(crashKey.Key, Queued("crashKey"));
            CrashKeyWaitQueue.Enqueue(crashKey);
        }
    }

    public void OnSetUserId(string identifier)
    {
        if (InitSucceed)
        {
            Logger.LogCrashUserId(identifier);
            Sdk.SetCrashUserId(identifier);
        }
        else
        {
            Logger.LogCrashUserIdNoSet(identifier, Queued("identifier"));
            _crashUserIdWaitQueue.Enqueue(identifier);
        }
    }
}

/// <summary>Turns the install referrer, which may arrive on any thread, into an event.</summary>
internal sealed class FirebaseReferrerCallback(IAnalysis analysis, ILogger logger)
{
    private const int LongestParameter = 100;

    public void OnSuccess(string referrer) => MainThread.Run(() =>
    {
        logger.Info("ANDROID_CALLBACK : Success : " + referrer);
        // The index keeps the order: 101 characters give referrer_0 with 100 and referrer_1 with
        // one, and joining them restores the text. An empty referrer gives no parameters, but the
        // event is still sent.
        var pieces = referrer.Chunk(LongestParameter).Select((piece, index) => new EventParameter($"referrer_{index}", new string(piece)));
        analysis.SendEvent("analysis_referrer", [.. pieces]);
    });

    public void OnError(string errorMessage) => logger.Error("ANDROID_CALLBACK : Error   : " + errorMessage);
}
