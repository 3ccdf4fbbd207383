using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Networks;

/// <summary>Keeps one record for each shared unit, which always stands for the unit's current ad.</summary>
internal sealed class MaxSinglePluginProcessor
{
    private readonly Dictionary<string, RevenuePluginAd> _records = [];

    public RevenuePluginAd ToPluginAdImpl(string unitId, object mediationAd)
    {
        var report = new RevenuePluginAd(mediationAd);
        if (!_records.TryAdd(unitId, report) && _records[unitId].Id != report.Id)
            _records[unitId].OverrideData(report);
        return _records[unitId];
    }
}
