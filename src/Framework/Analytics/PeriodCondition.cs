using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;

namespace Vantrel.Framework.Analytics;

public enum TickType { FirstOpenTime, FirstInstallTime, LastUpdateTime, FirstSendTime }

/// <summary>
/// The event named <paramref name="Key"/> is sent only during the first <paramref name="Duration"/> hours
/// after the moment that <paramref name="TickType"/> names.
/// </summary>
public readonly record struct ConfigKeyValue(string Key, TickType TickType, long Duration);

/// <summary>Drops the events that are of interest only for a while.</summary>
internal sealed class PeriodCondition(IEnumerable<ConfigKeyValue> configuration)
{
    private readonly ConfigKeyValue[] _entries =
        [.. configuration.Where(entry => entry.Duration > 0 && !string.IsNullOrWhiteSpace(entry.Key))];

    public bool Admits(string eventName) =>
        Array.FindLast(_entries, entry => entry.Key == eventName) is not { Duration: > 0 } found || Test(found);

    private static bool Test(ConfigKeyValue entry) =>
        GetTimestampByTickType(entry.TickType, entry.Key) + entry.Duration * TimeSpan.MillisecondsPerHour >= Clock.UnixMilliseconds;

    private static long GetTimestampByTickType(TickType type, string key) => type switch
    {
        TickType.FirstOpenTime => UserProfile.GetFirstOpenTime(),
        TickType.FirstInstallTime => UserProfile.GetFirstInstallTime(),
        TickType.LastUpdateTime => UserProfile.GetLastUpdateTime(),
        TickType.FirstSendTime => FirstSendTime(key),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    private static long FirstSendTime(string key)
    {
        var times = Archives.GetArchive<IPreferenceArchive>("analysis_send_time");
        if (times.GetLong(key) <= 0)
            times.SetLong(key, Clock.UnixMilliseconds);
        return times.GetLong(key);
    }
}
