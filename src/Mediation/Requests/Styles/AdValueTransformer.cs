using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>What a loaded ad is worth: what its network reports, or else what is configured.</summary>
public static class AdValueTransformer
{
    public static double Transform(IPluginAd ad, AdParameter adParam) =>
        ad is IRevenuePluginAd reported ? reported.GetRevenue() : adParam.Medium.ExtraData.AssumedPrice();
}
