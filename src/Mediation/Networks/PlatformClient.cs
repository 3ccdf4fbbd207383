using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Networks;

/// <summary>The adapter of one ad network. It gives no client for a format that the network does not offer.</summary>
public interface IPlatformClient
{
    void Initialize(PlatformInfo platformInfo, Action<bool>? callback);
    IAdClient? CreateBannerClient();
    IAdClient? CreateMRecClient();
    IAdClient? CreateInterstitialClient();
    IAdClient? CreateRewardClient();

    /// <summary>The unit that a test build asks for in place of the configured one.</summary>
    string GetTestUnitId(ADStyle adStyle, string unitId);
}

/// <summary>A network that is started through the plug-in and, until a subclass says otherwise, offers no ads.</summary>
public abstract class PlatformClient : IPlatformClient
{
    public void Initialize(PlatformInfo platformInfo, Action<bool>? callback)
    {
        L.I($"调用平台{platformInfo.Platform}的初始化方法");
        AndroidAdBridge.Platform_Initialize(platformInfo, callback);
    }

    public virtual IAdClient? CreateBannerClient() => null;

    public virtual IAdClient? CreateMRecClient() => CreateBannerClient();

    public virtual IAdClient? CreateInterstitialClient() => null;

    public virtual IAdClient? CreateRewardClient() => null;

    public virtual string GetTestUnitId(ADStyle adStyle, string unitId) => unitId;
}

/// <summary>The network through which the Admob units can be asked for a second time.</summary>
public sealed class AdxClient : PlatformClient
{
    public override IAdClient CreateBannerClient() => new RevenueTimesBannerClient();

    public override IAdClient CreateInterstitialClient() => new RevenueTimesFullScreenClient();

    public override IAdClient CreateRewardClient() => new RevenueTimesFullScreenClient();
}

/// <summary>A network without ad clients of its own. Its ads come through the Applovin units that are mapped to it.</summary>
public sealed class AmazonClient : PlatformClient;

/// <summary>The network that bids before it loads.</summary>
public sealed class FaceBookClient : PlatformClient
{
    public override IAdClient CreateBannerClient() => new RevenueTimesBannerClient();

    public override IAdClient CreateInterstitialClient() => new RevenueTimesFullScreenClient();

    public override IAdClient CreateRewardClient() => new RevenueTimesFullScreenClient();

    public override string GetTestUnitId(ADStyle adStyle, string unitId) => adStyle switch
    {
        ADStyle.Banner or ADStyle.Interstitial => "IMG_16_9_APP_INSTALL#" + unitId,
        ADStyle.Reward => "VID_HD_9_16_39S_APP_INSTALL#" + unitId,
        _ => throw new ArgumentOutOfRangeException(nameof(adStyle)),
    };
}

/// <summary>The Admob network. It reports no revenue with a load, so its ads are worth their configured price.</summary>
public sealed class GoogleAdsClient : PlatformClient
{
    public override IAdClient CreateBannerClient() => new TimesBannerClient();

    public override IAdClient CreateInterstitialClient() => new TimesFullScreenClient();

    public override IAdClient CreateRewardClient() => new TimesFullScreenClient();

    public override string GetTestUnitId(ADStyle adStyle, string unitId) => adStyle switch
    {
        ADStyle.Banner => "ca-app-pub-3940256099942544/6300978111",
        ADStyle.Interstitial => "ca-app-pub-3940256099942544/1033173712",
        ADStyle.Reward => "ca-app-pub-3940256099942544/5224354917",
        _ => throw new ArgumentOutOfRangeException(nameof(adStyle)),
    };
}
