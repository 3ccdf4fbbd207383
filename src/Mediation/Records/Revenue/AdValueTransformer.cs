namespace Vantrel.Mediation.Records.Revenue;

/// <summary>What a loaded ad is worth: what its network reports, or else what is configured.</summary>
public static class AdValueTransformer
{
    public static double Transform(IPluginAd ad, AdParameter adParam) =>
        ad is IRevenuePluginAd reported ? reported.GetRevenue() : adParam.Medium.ExtraData.AssumedPrice();
}
