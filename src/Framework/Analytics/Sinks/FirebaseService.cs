using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Reporting;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>The backend's sink. It also takes the crash reports' facts, and reports the install referrer.</summary>
internal sealed class FirebaseService(ServiceSetting? setting, ILogger moduleLogger) : AnalysisServiceBase("FIREBASE", setting, moduleLogger)
{
    private const int LongestParameter = 100;

    private readonly Queue<CrashKey> _crashKeys = [];
    private readonly Queue<string> _userIds = [];

    public override AnalysisPlatform Platform => AnalysisPlatform.Firebase;

    private static IBackendSdk Sdk => FirebaseUtil.Sdk;

    protected override void Init(AnalysisModule module)
    {
        module.OnSetCrashKey += SetCrashKey;
        Start().Detach();
    }

    private async Task Start() => SetStatus(await FirebaseUtil.Init() == InitResult.Success ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);

    protected override void OnInitSucceed()
    {
        Log.Guard(() => Sdk.GetReferrer(
            referrer => MainThread.Run(() => ReportReferrer(referrer)),
            message => Module.Logger.Error("ANDROID_CALLBACK : Error   : " + message)));
        Replay(_crashKeys, SetCrashKey);
        Replay(_userIds, SetUserId);
        base.OnInitSucceed();
    }

    private void ReportReferrer(string referrer)
    {
        Module.Logger.Info("ANDROID_CALLBACK : Success : " + referrer);
        var pieces = referrer.Chunk(LongestParameter).Select((piece, index) => new EventParameter($"referrer_{index}", new string(piece)));
        Module.SendEvent("analysis_referrer", [.. pieces]);
    }

    protected override void OnSendEvent(string eventName, IReadOnlyList<EventParameter> parameters) => Sdk.LogEvent(eventName, parameters);

    protected override void OnSetUserProperty(UserProperty property) => Sdk.SetUserProperty(property.Key, property.Value);

    private void SetCrashKey(CrashKey crashKey)
    {
        if (InitSucceed)
        {
            Logger.Info($"{"CRASH_KEY_SET",-20} : {crashKey.Key} => {crashKey.Value}");
            Sdk.SetCrashKey(crashKey.Key, crashKey.Value);
        }
        else
        {
            Logger.Warn($"{"CRASH_KEY_NO_SET",-20} : {crashKey.Key} => {Queued("crashKey")}");
            _crashKeys.Enqueue(crashKey);
        }
    }

    public void SetUserId(string identifier)
    {
        if (InitSucceed)
        {
            Logger.Info($"{"CRASH_USER_ID_SET",-20} : {identifier}");
            Sdk.SetCrashUserId(identifier);
        }
        else
        {
            Logger.Warn($"{"CRASH_USER_ID_NO_SET",-20} : {identifier} => {Queued("identifier")}");
            _userIds.Enqueue(identifier);
        }
    }
}
