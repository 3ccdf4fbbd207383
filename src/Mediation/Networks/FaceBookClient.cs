/*
 * Supplies bidding-network clients that carry revenue, a new one for each request, and turns unit
 * ids into test ids.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Networks;

/// <summary>The network that bids before it loads.</summary>
public sealed class FaceBookClient : PlatformClient
{
    public override IAdClient CreateBannerClient() => new RevenueTimesBannerClient();

    public override IAdClient CreateInterstitialClient() => new RevenueTimesFullScreenClient();

    public override IAdClient CreateRewardClient() => new RevenueTimesFullScreenClient();

    /// <summary>
    /// The format picks the prefix: reward unit "7" becomes "VID_HD_9_16_39S_APP_INSTALL#7", and a
    /// style not listed throws.
    /// </summary>
    public override string GetTestUnitId(ADStyle adStyle, string unitId) => adStyle switch
    {
        ADStyle.Banner or ADStyle.Interstitial => "IMG_16_9_APP_INSTALL#" + unitId,
        ADStyle.Reward => "VID_HD_9_16_39S_APP_INSTALL#" + unitId,
        _ => throw new ArgumentOutOfRangeException(nameof(adStyle)),
    };
}
