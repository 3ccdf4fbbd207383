using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;

namespace Vantrel.Mediation.Ads;

/// <summary>A banner with a client of its own, which is destroyed when the ad is disposed.</summary>
public sealed class OnceBannerAd(IRequest request, IBannerClient client, double value) : AbsBannerAd(request, client, client, value)
{
    public override void Dispose() => Client.Destroy(UnitId);
}
