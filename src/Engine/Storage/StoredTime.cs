using System.Globalization;

namespace Vantrel.Engine.Storage;

/// <summary>The texts under which times and spans are stored. They carry no zone and are never converted.</summary>
public static class StoredTime
{
    public static string Write(DateTime time) => time.ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);

    public static string Write(TimeSpan span) => span.ToString(@"d\.hh\:mm\:ss", CultureInfo.InvariantCulture);

    /// <summary>An unreadable text gives the fallback, which is the minimum date unless one is named.</summary>
    public static DateTime Read(string? text, DateTime fallback = default) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : fallback;

    public static TimeSpan ReadSpan(string? text) =>
        TimeSpan.TryParse(text, CultureInfo.InvariantCulture, out var span) ? span : TimeSpan.Zero;
}
