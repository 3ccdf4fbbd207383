/*
 * Records attribution calls as lines of the analytics file under one sink name, leaving out
 * arguments that are null.
 */
namespace Vantrel.Framework.Sdks.Local;

/// <summary>An attribution service that writes what it is told into the <see cref="AnalyticsFile"/> and knows of no campaign.</summary>
public class LocalAttributionSdk : IAttributionSdk
{
    private const string Sink = "attribution";

    /// <summary>
    /// Nothing of the configuration is recorded, and its AttributionChanged is not called here; an
    /// override can do so.
    /// </summary>
    public virtual void Start(AdjustConfig config) => AnalyticsFile.Append(Sink, "start");

    public void TrackEvent(string token, double? revenue = null, string? currency = null, string? transactionId = null) =>
        AnalyticsFile.Append(
            Sink, "event", ("name", token), ("revenue", revenue), ("currency", currency), ("transactionId", transactionId));

    public void TrackAdRevenue(AdjustAdRevenue adRevenue) => AnalyticsFile.Append(
        Sink, "ad_revenue", ("source", adRevenue.Source), ("revenue", adRevenue.Revenue), ("currency", adRevenue.Currency),
        ("network", adRevenue.Network), ("unit", adRevenue.Unit), ("placement", adRevenue.Placement));

    /// <summary>
    /// The token is dropped and leaves no line.
    /// </summary>
    public void SetDeviceToken(string token) { }
}
