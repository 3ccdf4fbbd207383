using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads;

/// <summary>A rewarded ad of a shared unit. All such objects of one unit stand for the same ad, so they share its mark as a winner.</summary>
public sealed class SingleFullScreenAd(IRequest request, ISingleFullScreenClient client, RevenuePluginAd pluginAd) : AbsFullScreenAd(request, client, client, pluginAd)
{
    private readonly RevenuePluginAd _pluginAd = pluginAd;

    /// <summary>The mark is taken off only by the unit's next ad.</summary>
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
