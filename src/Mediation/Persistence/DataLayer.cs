using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Persistence;

/// <summary>Records fills, and works out the dynamic bid floor from them.</summary>
public static class DataLayer
{
    private const int RecentFills = 20;
    private const double DefaultRate = 0.9;

    public static void SaveAdFillRecord(AdFillRecord record) => DatabaseHandler.SInstance.InsertAsync(record).Detach();

    /// <summary>The best recent value of a format, times a rate that can be set remotely; 0 or less when there is none.</summary>
    public static async Task<double> FindHighestValueAdFillRecordFromRecent20Async(ADStyle adStyle)
    {
        var best = await DatabaseHandler.SInstance.FindHighestValueAdFillRecordFromRecentNAsync(adStyle, RecentFills);
        return best > 0 && URemoteConfig.MaxDynamicBidsRateKey(adStyle) is { } key ? best * ReadRate(key) : best;
    }

    private static double ReadRate(string key)
    {
        try
        {
            return URemoteConfig.GetValue(key)?.DoubleValue is { } rate and > 0 ? rate : DefaultRate;
        }
        catch (Exception error)
        {
            L.D($"The remote value {key} cannot be read: {error.Message}");
            return DefaultRate;
        }
    }
}
