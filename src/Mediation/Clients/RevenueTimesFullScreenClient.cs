using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Clients;

/// <summary>A full-screen client whose network reports revenue. Its bid and its ad share one test value.</summary>
public sealed class RevenueTimesFullScreenClient : TimesFullScreenClient
{
    private readonly double _randomValue = RevenuePluginAd.DrawRandomValue();

    protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) => new RevenuePluginAd(mediationAd) { RandomValue = _randomValue };
}
