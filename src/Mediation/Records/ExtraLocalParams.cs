using Vantrel.Mediation.Ads.Contracts;

namespace Vantrel.Mediation.Records;

/// <summary>A caller's own parameters, which travel with a shown ad to the network and the analytics.</summary>
public sealed record ExtraLocalParams(string? CurrentLid)
{
    public static void AttachAd(IMediationAd? ad, ExtraLocalParams? extraLocalParams) => ad?.ReqParam.ExtraLocalParams = extraLocalParams;
}
