namespace Vantrel.Framework.Utilities;

/// <summary>Days as analytics counts them: in UTC, whatever the player's time zone.</summary>
internal static class DateTimes
{
    public static long GetNowDays() => (Clock.UtcNow - DateTime.UnixEpoch).Days;
}
