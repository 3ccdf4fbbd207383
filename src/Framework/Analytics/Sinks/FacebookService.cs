using System.Web;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>The social network's sink. It takes no user properties, and reports the link through which the player came.</summary>
internal sealed class FacebookService(ServiceSetting? setting) : AnalysisServiceBase(setting, new FacebookLogger(setting))
{
    public override AnalysisPlatform Platform => AnalysisPlatform.Facebook;

    private static ISocialSdk Sdk => Devices.Get<ISocialSdk>(static () => new LocalSocialSdk());

    protected override void Init(IAnalysisModule module)
    {
        if (Sdk.IsInitialized)
            OnSdkStarted();
        else
            Sdk.Init(OnSdkStarted, isGameShown => Clock.TimeScale = isGameShown ? 1 : 0);
    }

    private void OnSdkStarted()
    {
        if (Sdk.IsInitialized)
            Sdk.ActivateApp();
        SetStatus(Sdk.IsInitialized ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);
    }

    protected override void OnInitSucceed()
    {
        base.OnInitSucceed();
        Sdk.FetchDeferredAppLink(ReportLink);
    }

    private void ReportLink(string? url, string? targetUrl)
    {
        Logger.Info("Fetch DeferredAppLink Data [Url]" + url);
        Logger.Info("Fetch DeferredAppLink Data [TargetUrl]" + targetUrl);
        if (!Uri.TryCreate(targetUrl, UriKind.Absolute, out var target) || target is not { Scheme: "analysis", Host: "authority" })
            return;
        var query = HttpUtility.ParseQueryString(target.Query);
        Module.SendEvent("trafficsource", ("campaign", query["campaign"]), ("adset", query["adset"]), ("ad", query["ad"]));
    }

    protected override void OnSetUserProperty(string key, string value) { }

    // The parameters go into a dictionary, which throws if a key repeats. The guard lets such an event still reach the other sinks.
    protected override void OnSendEvent(string eventName, IReadOnlyList<EventParameter> parameters) => Log.Guard(() =>
    {
        var values = parameters.ToDictionary(parameter => parameter.Key, parameter => parameter.Value);
        var valueToSum = ValueToSum(eventName, values);
        if (eventName == "fb_mobile_purchase")
            Sdk.LogPurchase(valueToSum ?? 0, values.GetValueOrDefault("currency") as string, parameters);
        else
            Sdk.LogAppEvent(eventName, valueToSum, parameters);
    });

    private float? ValueToSum(string eventName, Dictionary<string, object> values)
    {
        float? valueToSum = null;
        foreach (var key in (string[])["value", "valueToSum"])
        {
            if (values.GetValueOrDefault(key) is not double real)
                continue;
            valueToSum = (float)real;
            Logger.Info($"The event[{eventName}] contains a parameter named {key}, valueToSum has been added");
        }
        return valueToSum;
    }
}
