namespace Vantrel.Framework.UserValue;

public enum AdFormat { Banner, Interstitial, Reward }

/// <summary>What one impression paid, in millionths of the currency's unit, and where it was shown.</summary>
public sealed record AdRevenuePaid(long Micros, string? Currency, string? Network, string? Unit, string? Placement);

/// <summary>
/// Where the ad mediation reports paid impressions. The mediation depends on the framework, so the framework cannot subscribe to it.
/// </summary>
public sealed class AdRevenueFeed
{
    private static readonly HostLocal<AdRevenueFeed> _instance = new(() => new());

    public static AdRevenueFeed Instance => _instance.Value;

    internal event Action<AdFormat, int, long>? Impression;
    internal event Action<AdRevenuePaid>? Paid;

    public void ReportImpression(AdFormat format, int networkId, long micros) => Impression?.Invoke(format, networkId, micros);

    public void ReportPaid(AdRevenuePaid paid) => Paid?.Invoke(paid);
}
