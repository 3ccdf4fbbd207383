using Vantrel.Framework.UserValue;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Facade;

/// <summary>The one object through which the game reaches the ad mediation. It also broadcasts the revenue of every impression.</summary>
public sealed class CorvaneMediation : BaseMediation
{

    // Test ads earn nothing, so test builds raise each impression's revenue to this, to give the revenue events something to count.
    private const long LeastTestMicros = 100_000;

    private static readonly HostLocal<CorvaneMediation> _instance = new(() => new CorvaneMediation());

    private readonly DefaultDeviceRecognizer _defaultRecognizer = new();

    // The framework lies below the mediation and cannot subscribe to it, so the revenue is passed down to its counters from here.
    private CorvaneMediation()
    {
        UacEvent += (style, platformId, adValue) => AdRevenueFeed.Instance.ReportImpression((AdFormat)style, platformId, adValue.Value);
        OnAdRevenuePaidEvent += info => AdRevenueFeed.Instance.ReportPaid(
            new AdRevenuePaid(info.AdValue.Value, info.AdValue.CurrencyCode, info.NetworkName, info.UnitId, info.PlacementName));
    }

    public delegate void UacCallback(ADStyle style, int platformId, AdValue adValue);

    public event UacCallback? UacEvent;
    public event Action<AdRevenuePaidInfo>? OnAdRevenuePaidEvent;

    public static CorvaneMediation Instance => _instance.Value;

    /// <summary>Told when a full-screen load has found its winner.</summary>
    public Action<AdInfo>? OnWinnerAdLoadedEvent { get; set; }

    /// <summary>Overrules the usual tablet test.</summary>
    public IDeviceRecognizer? Recognizer { get; set; }

    public static bool IsMonitorAdOn() => AdMonitorHelper.IsMonitorAdOn();

    public static bool UsePrefabAd() => AdMonitorHelper.UsePrefabAd();

    public static bool IsShowLog() => L.ShowLog();

    /// <summary>Whether all requests of a network share the client.</summary>
    public static bool IsSingleAdClient(IAccessProtocol ad) => ad is ISingleClient;

    public bool IsPadDevice() => (Recognizer ?? _defaultRecognizer).IsPadDevice();

    public bool UmpPrivacyOptionsRequired() => UmpController.Instance.PrivacyOptionsRequired;

    public void ShowUmpPrivacyOptionsForm() => UmpController.Instance.ShowPrivacyOptionsForm(
        error => L.D($"Ump ShowPrivacyOptionsForm 结果：errorCode={error?.ErrorCode} errorMsg={error?.Message}"));

    public static void OnAdPaidEvent(string unitId, ADStyle style, Platform platform, AdValue adValue, ExtraParams? extraParams)
    {
        var info = new AdRevenuePaidInfo(style, platform, unitId, adValue)
        {
            PlacementName = extraParams?.PlacementName(),
            NetworkId = ServingNetwork(platform, extraParams?.NetworkId()),
            NetworkName = extraParams?.NetworkName(),
            NetworkPlacement = extraParams?.NetworkPlacement(),
        };
        if (Instance.TestModeOrNot())
            RaiseTestValue(info, withNetwork: platform == Platform.Applovin && extraParams is not null);
        Instance.UacEvent?.Invoke(style, info.NetworkId, adValue);
        Instance.OnAdRevenuePaidEvent?.Invoke(info);
    }

    private static void RaiseTestValue(AdRevenuePaidInfo info, bool withNetwork)
    {
        double origin = info.AdValue.Value;
        info.AdValue.Value = Math.Max(info.AdValue.Value, LeastTestMicros);
        L.I($"Uac broadcast => style:{info.AdStyle},platform:{info.PlatformId},value:{info.AdValue.Value},originValue:{origin}"
            + (withNetwork ? $",networkId:{info.NetworkId},networkName:{info.NetworkName},networkPlacement:{info.NetworkPlacement}" : ""));
    }

    public static void InvokeWinnerAdLoaded(IMediationAd ad)
    {
        if (ad.AdParam.Platform == Platform.Facebook)
            return;
        Instance.OnWinnerAdLoadedEvent?.Invoke(
            new AdInfo(ad.ReqParam.Style, ad.AdParam.Platform, ad.AdParam.SdkUnitId, AdValue.FromECpm(ad.GetValue()))
            {
                PlacementName = ad.ReqParam.GetScene(),
                NetworkId = ServingNetwork(ad.AdParam.Platform, int.TryParse(ad.ExtraData.NetworkId, out var reported) ? reported : null),
                NetworkName = ad.ExtraData.NetworkName,
                NetworkPlacement = ad.ExtraData.NetworkPlacement,
            });
    }

    // Only Applovin has other networks behind it.
    private static int ServingNetwork(Platform platform, int? reported) =>
        platform == Platform.Applovin && reported is { } id and not -1 ? id : (int)platform;
}
