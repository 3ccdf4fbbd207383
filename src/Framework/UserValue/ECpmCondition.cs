namespace Vantrel.Framework.UserValue;

/// <summary>The revenues above which a single impression sends an event, by format and for any format.</summary>
internal sealed class ECpmCondition
{
    [Stored("interstitial_ecpm_threshold")] public double[]? Interstitial { get; init; }
    [Stored("rewarded_ecpm_threshold")] public double[]? Rewarded { get; init; }
    [Stored("banner_ecpm_threshold")] public double[]? Banner { get; init; }
    [Stored("ecpm_threshold")] public double[]? AnyFormat { get; init; }
}
