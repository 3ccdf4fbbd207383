using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads;

/// <summary>
/// A rewarded ad of a shared unit. All such objects of one unit stand for the same ad, so when one of them is marked as a winner,
/// all are.
/// </summary>
public sealed class SingleFullScreenAd(IRequest request, ISingleFullScreenClient client, RevenuePluginAd pluginAd)
    : AbsFullScreenAd(request, client, client, pluginAd)
{
    private readonly RevenuePluginAd _pluginAd = pluginAd;

    /// <summary>Once the ad is marked as a winner, it stays one until the unit loads its next ad.</summary>
    protected override DispatchSource StoredDispatchSource
    {
        get => _pluginAd.DispatchSource;
        set
        {
            if (AdParam.Platform != Platform.Applovin)
                throw new NotSupportedException("Need to be compatible with other platforms.");
            if (value == DispatchSource.Result)
                _pluginAd.DispatchSource = value;
        }
    }

    public override void Dispose() => StopWatching();
}
