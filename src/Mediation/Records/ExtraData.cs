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
