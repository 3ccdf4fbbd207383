using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>What is known about a loaded ad besides its value.</summary>
public sealed class ExtraData
{
    public MaxAdImpressionType4CsMax MaxAdImpressionType4CsMax { get; set; }
    public string? NetworkId { get; set; }
    public string? NetworkName { get; set; }
    public string? NetworkPlacement { get; set; }
}

/// <summary>How the try at a higher price tier went for an ad.</summary>
public enum MaxAdImpressionType4CsMax { NotUpwardBecauseTime, NotUpwardBecauseValue, Upwarding, UpwardFailure, UpwardSuccess }

/// <summary>A caller's own parameters, which travel with a shown ad to the network and the analytics.</summary>
public sealed record ExtraLocalParams(string? CurrentLid)
{
    public static void AttachAd(IMediationAd? ad, ExtraLocalParams? extraLocalParams) => ad?.ReqParam.ExtraLocalParams = extraLocalParams;
}

/// <summary>The extra parameters of a paid report.</summary>
public sealed class ExtraParams(string jsonExtraParams)
{
    private readonly JsonMembers _members = new(jsonExtraParams);

    public string? PlacementName() => _members.Text("placement_name");

    public int NetworkId() => int.TryParse(_members.Text("network_id"), out var id) ? id : -1;

    public string? NetworkName() => _members.Text("network_name");

    public string? NetworkPlacement() => _members.Text("network_placement");
}
