using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Clients.Contracts;

namespace Vantrel.Mediation.Networks;

/// <summary>The network through which the Admob units can be asked for a second time.</summary>
public sealed class AdxClient : PlatformClient
{
    public override IAdClient CreateBannerClient() => new RevenueTimesBannerClient();

    public override IAdClient CreateInterstitialClient() => new RevenueTimesFullScreenClient();

    public override IAdClient CreateRewardClient() => new RevenueTimesFullScreenClient();
}
