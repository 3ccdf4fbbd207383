using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Networks;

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
