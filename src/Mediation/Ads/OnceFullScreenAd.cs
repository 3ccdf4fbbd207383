using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads;

/// <summary>A full-screen ad with a client of its own, which is destroyed when the ad is disposed.</summary>
public sealed class OnceFullScreenAd(IRequest request, IFullScreenClient client, IPluginAd pluginAd)
    : AbsFullScreenAd(request, client, client, pluginAd)
{
    public override void Dispose() => Client.Destroy(UnitId);
}
