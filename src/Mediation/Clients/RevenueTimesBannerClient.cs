using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Clients;

/// <summary>A banner client whose network reports revenue. In test builds its bid and its ad get the same random value.</summary>
public sealed class RevenueTimesBannerClient : TimesBannerClient
{
    private readonly double _randomValue = RevenuePluginAd.DrawRandomValue();

    protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) =>
        new RevenuePluginAd(mediationAd) { RandomValue = _randomValue };
}
