/*
 * Compares the revenue of a single impression with configured thresholds and sends an event for
 * each one exceeded for the first time. Collect runs Check twice, for the list of any format and
 * for the list of the impression's own format. Check notes the thresholds passed in the record,
 * which Collect saves after the events have gone out.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>Sends an event the first time that one impression pays more than a threshold, and never again for that threshold.</summary>
internal sealed class ECpmCollector(string path, ECpmCondition condition, Outlets outlets)
{
    private readonly RecordFile<ECpmRecord> _file = new(path);

    public void Collect(double revenue, AdFormat adFormat)
    {
        // Test ads pay next to nothing, so an internal build makes up a revenue that can reach the thresholds.
        if (D.IsInnerDebug)
        {
            revenue = Rng.Float(0.01f, 1f);
            outlets.Logger.Info($" eCPM : AdFormat:{adFormat}, [Debug]Revenue:{revenue}");
        }
        var record = _file.Data;
        var (info, thresholds) = adFormat switch
        {
            AdFormat.Banner => (record.Banner, condition.Banner),
            AdFormat.Interstitial => (record.Interstitial, condition.Interstitial),
            AdFormat.Reward => (record.Rewarded, condition.Rewarded),
            _ => throw new ArgumentOutOfRangeException(nameof(adFormat)),
        };
        // The single | runs both checks. With || a hit in the first list would skip the second,
        // and its events would be lost for this impression.
        if (Check(record.AnyFormat, condition.AnyFormat, revenue) | Check(info, thresholds, revenue))
            _file.Save();
    }

    private bool Check(ECpmInfo info, double[]? thresholds, double revenue)
    {
        // A missing list is logged and then treated as empty, so it sends nothing.
        if (thresholds is null)
            outlets.Logger.Debug($"[{info.Key}] ECpmCondition is null");
        // A revenue equal to a threshold does not exceed it. With thresholds 0.1, 0.2 and 0.5, of
        // which 0.1 was passed before, a revenue of 0.3 leaves just 0.2. Except also drops
        // duplicates within the list. The array fixes the result before the loop adds to
        // AcedRevenues.
        var exceeded = (thresholds ?? []).Where(threshold => threshold < revenue).Except(info.AcedRevenues).ToArray();
        foreach (var threshold in exceeded)
        {
            info.AcedRevenues.Add(threshold);
            // The point becomes an underscore: 0.05 under the key banner_ecpm gives
            // banner_ecpm_exceed_0_05.
            var eventName = $"{info.Key}_exceed_{threshold:R}".Replace('.', '_');
            outlets.Logger.Info($"[{eventName}] Ac");
            outlets.Analysis.SendEvent(eventName, ("value", revenue));
        }
        return exceeded.Length > 0;
    }

    private sealed class ECpmRecord
    {
        [Stored("interstitialInfo")] public ECpmInfo Interstitial { get; } = new("interstitial_ecpm");
        [Stored("rewardedInfo")] public ECpmInfo Rewarded { get; } = new("rewarded_ecpm");
        [Stored("bannerInfo")] public ECpmInfo Banner { get; } = new("banner_ecpm");
        [Stored("eCpmInfo")] public ECpmInfo AnyFormat { get; } = new("ecpm");
    }

    private sealed class ECpmInfo(string key)
    {
        [Stored("key")] public string Key { get; } = key;
        /// <summary>
        /// Holds the thresholds passed, not the revenues that passed them. A threshold configured
        /// with a new number therefore counts as not yet passed.
        /// </summary>
        [Stored("acedRevenues")] public List<double> AcedRevenues { get; } = [];
    }
}

/// <summary>The revenues above which a single impression sends an event, by format and for any format.</summary>
internal sealed class ECpmCondition
{
    [Stored("interstitial_ecpm_threshold")] public double[]? Interstitial { get; init; }
    [Stored("rewarded_ecpm_threshold")] public double[]? Rewarded { get; init; }
    [Stored("banner_ecpm_threshold")] public double[]? Banner { get; init; }
    [Stored("ecpm_threshold")] public double[]? AnyFormat { get; init; }
}
