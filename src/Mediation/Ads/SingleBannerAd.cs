using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;

namespace Vantrel.Mediation.Ads;

/// <summary>A banner of a shared unit, which stays loaded when this object is disposed.</summary>
public sealed class SingleBannerAd(IRequest request, ISingleBannerClient client, double value)
    : AbsBannerAd(request, client, client, value)
{
    public override void Dispose() => StopWatching();
}
