/*
 * Supplies the clients for the Applovin network and wraps the ads they receive as revenue records.
 * Banner, medium rectangle and rewarded requests get the same client each time, while each
 * interstitial request gets a new one. Rewarded ads pass through a processor that keeps one
 * lasting record per unit and refreshes it in place.
 */
using System.Text.Json.Serialization;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Networks;

/// <summary>The network that mediates further networks. Its banner and rewarded clients are shared for the run.</summary>
public sealed class ApplovinClient : PlatformClient
{
    /// <summary>
    /// A GUID in "N" format has 32 hex digits, of which the first 16 are kept.
    /// </summary>
    private const int TestIdLength = 16;

    /// <summary>
    /// Banners and medium rectangles use one class but separate instances, so neither client's
    /// state mixes with the other's.
    /// </summary>
    private readonly MaxBannerClient _banner = new();
    private readonly MaxBannerClient _mediumRectangle = new();
    private readonly MaxRewardClient _reward = new();
    private readonly Dictionary<(ADStyle, string), string> _testUnitIds = [];

    public override IAdClient CreateBannerClient() => _banner;

    public override IAdClient CreateMRecClient() => _mediumRectangle;

    public override IAdClient CreateInterstitialClient() => new MaxInterstitialClient();

    public override IAdClient CreateRewardClient() => _reward;

    /// <summary>
    /// The first call for a style and unit makes a random id and stores it; later calls on this
    /// instance return the same one. The configured id serves only as part of the key.
    /// </summary>
    public override string GetTestUnitId(ADStyle adStyle, string unitId) =>
        _testUnitIds[(adStyle, unitId)] = _testUnitIds.GetValueOrDefault((adStyle, unitId)) ?? Guid.NewGuid().ToString("N")[..TestIdLength];

    /// <summary>
    /// Null when there are no parameters or no current lid; a lid of "a1" gives a JSON object whose
    /// current_lid is "a1".
    /// </summary>
    public static string? GetMaxCustomData(ExtraLocalParams? localParams) =>
        localParams?.CurrentLid is { } lid ? MediationJson.Write(new MaxCustomData(lid)) : null;

    private sealed record MaxCustomData([property: JsonPropertyName("current_lid")] string CurrentLid);

    private sealed class MaxBannerClient : SingleBannerClient
    {
        protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) => new RevenuePluginAd(mediationAd);
    }

    private sealed class MaxInterstitialClient : TimesFullScreenClient
    {
        protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) => new RevenuePluginAd(mediationAd);
    }

    private sealed class MaxRewardClient : SingleFullScreenClient
    {
        private readonly MaxSinglePluginProcessor _processor = new();

        protected override IPluginAd ToPluginAdImpl2(string unitId, object mediationAd) => _processor.ToPluginAdImpl(unitId, mediationAd);
    }
}

/// <summary>Keeps one record for each shared unit, which always stands for the unit's current ad.</summary>
internal sealed class MaxSinglePluginProcessor
{
    private readonly Dictionary<string, RevenuePluginAd> _records = [];

    public RevenuePluginAd ToPluginAdImpl(string unitId, object mediationAd)
    {
        var report = new RevenuePluginAd(mediationAd);
        // A first report is stored as it is. If the unit holds ad A and a report for ad B arrives,
        // B's data is written into the existing record, so code that already holds the record sees
        // B. A report with the same id changes nothing.
        if (!_records.TryAdd(unitId, report) && _records[unitId].Id != report.Id)
            _records[unitId].OverrideData(report);
        return _records[unitId];
    }
}
