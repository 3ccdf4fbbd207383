namespace Vantrel.Framework.Analytics;

/// <summary>The stored profile of an installation. Times are Unix milliseconds; days are counted in UTC since 1970.</summary>
internal sealed record IncidentalProperty
{
    [Stored("activeDays")] public int ActiveDays { get; set; }
    [Stored("lastActiveDays")] public long LastActiveDays { get; set; }
    [Stored("firstOpenTime")] public long FirstOpenTime { get; set; }
    [Stored("firstInstallVersion")] public string FirstInstallVersion { get; set; } = "";
    [Stored("firstInstallVersionCode")] public int FirstInstallVersionCode { get; set; }
    [Stored("firstInstallTime")] public long FirstInstallTime { get; set; }
    [Stored("lastUpdateTime")] public long LastUpdateTime { get; set; }

    public override string ToString() =>
        $"activeDays: {ActiveDays}, lastActiveDays: {LastActiveDays}, firstOpenTime: {FirstOpenTime}, "
        + $"firstInstallVersion: {FirstInstallVersion}, firstInstallVersionCode: {FirstInstallVersionCode}, "
        + $"firstInstallTime: {FirstInstallTime}, lastUpdateTime: {LastUpdateTime}";
}
