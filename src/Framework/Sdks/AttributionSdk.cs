/*
 * Defines what an attribution service is told and what it reports back, with a local version that
 * appends starts, events and ad payments to the analytics file. The start configuration carries
 * the callback for an attribution. The local version does not call it, but its Start can be
 * overridden.
 */
namespace Vantrel.Framework.Sdks;

/// <summary>The service that tells which campaign brought a player, and what that player brought in.</summary>
public interface IAttributionSdk
{
    void Start(AdjustConfig config);
    void TrackEvent(string token, double? revenue = null, string? currency = null, string? transactionId = null);
    void TrackAdRevenue(AdjustAdRevenue adRevenue);
    void SetDeviceToken(string token);
}

/// <summary>An attribution service that writes what it is told into the <see cref="AnalyticsFile"/> and knows of no campaign.</summary>
public class LocalAttributionSdk : IAttributionSdk
{
    private const string Sink = "attribution";

    public virtual void Start(AdjustConfig config) => AnalyticsFile.Append(Sink, "start");

    /// <summary>
    /// Arguments left null make no member, so a call with only a token records the time, the sink,
    /// the call and the name.
    /// </summary>
    public void TrackEvent(string token, double? revenue = null, string? currency = null, string? transactionId = null) =>
        AnalyticsFile.Append(
            Sink, "event", ("name", token), ("revenue", revenue), ("currency", currency), ("transactionId", transactionId));

    /// <summary>
    /// The revenue stays a float up to the file, so 0.1f is written as 0.1 and not with the digits
    /// that widening to double would add.
    /// </summary>
    public void TrackAdRevenue(AdjustAdRevenue adRevenue) => AnalyticsFile.Append(
        Sink, "ad_revenue", ("source", adRevenue.Source), ("revenue", adRevenue.Revenue), ("currency", adRevenue.Currency),
        ("network", adRevenue.Network), ("unit", adRevenue.Unit), ("placement", adRevenue.Placement));

    /// <summary>
    /// The token is dropped and leaves no line.
    /// </summary>
    public void SetDeviceToken(string token) { }
}

public sealed record AdjustConfig(
    string AppToken, AdjustEnvironment Environment, AdjustLogLevel LogLevel, Action<AdjustAttribution> AttributionChanged)
{
    /// <summary>
    /// Derived from the level, so the two cannot disagree.
    /// </summary>
    public bool AllowSuppressLogLevel => LogLevel == AdjustLogLevel.Suppress;

    public bool SendInBackground { get; init; }

    public bool EventBuffering { get; init; }

    public bool LaunchDeferredDeeplink { get; init; }
}

public sealed record AdjustAttribution(
    string? Network, string? Campaign, string? Adgroup, string? Creative, string? TrackerName, string? TrackerToken);

/// <summary>What one ad impression paid, for attribution.</summary>
public sealed record AdjustAdRevenue(string Source, float Revenue, string? Currency, string? Network, string? Unit, string? Placement);

public enum AdjustEnvironment { Sandbox, Production }

/// <summary>
/// Numbering starts at 1, so the default value 0 matches no named level.
/// </summary>
public enum AdjustLogLevel { Verbose = 1, Debug, Info, Warn, Error, Assert, Suppress }
