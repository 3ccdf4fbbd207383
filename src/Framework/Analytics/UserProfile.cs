/*
 * Keeps facts about this installation across runs: its first opening, first version, install and
 * update times, and the number of days on which it was started. Initialize loads the stored
 * record, fills what is missing, counts the day and saves if anything changed; the getters then
 * read that record. IsNewInstallUser also works without it and remembers a negative answer in the
 * preferences. IncidentalCoreEventClient sends the figures as user properties, so it must run
 * after Initialize, or it sends nothing.
 */
using System.Runtime.CompilerServices;
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Analytics;

/// <summary>What analytics knows about this installation. It is loaded and brought up to date when analytics starts.</summary>
public static class UserProfile
{
    private const string OldUserKey = "keyUser";
    /// <summary>
    /// Two minutes: install and update times no further apart than this do not count as an update.
    /// </summary>
    private const long LongestInstallMilliseconds = 120_000;

    private static readonly HostLocal<IncidentalProperty?> _profile = new(() => null);

    internal static IncidentalProperty? Current => _profile.Value;

    internal static async Task Initialize()
    {
        var archive = await Archives.GetArchiveAsync<IJsonArchive<IncidentalProperty>>("analysis_user_profile");
        var stored = archive.MemoryValue;
        // An earlier version kept its profile in a format that is not safe to read, so that file is deleted unread.
        if (stored is null)
            Files.Attempt(() => File.Delete(Files.PathOf("incidental.save")));
        // The copy keeps the stored record as it was, because the comparison below sets it by
        // value against the changed profile. Changing the stored record itself would make the two
        // equal, and nothing would be saved. On a first run stored is null, so the new profile is
        // saved.
        var profile = stored is null ? new IncidentalProperty() : stored with { };
        FillInstallFacts(profile);
        CountDay(profile);
        // Published before the save, so the getters already answer while the file is being
        // written.
        archive.Value = _profile.Value = profile;
        if (profile != stored)
            await archive.Save();
    }

    private static void FillInstallFacts(IncidentalProperty profile)
    {
        // Zero or less means that no time is stored yet. Once set, the first opening is kept.
        if (profile.FirstOpenTime <= 0)
            profile.FirstOpenTime = Clock.UnixMilliseconds;
        // The version and its code are taken together, so that both describe the same build.
        if (string.IsNullOrWhiteSpace(profile.FirstInstallVersion))
        {
            profile.FirstInstallVersion = Machine.Current.Version;
            profile.FirstInstallVersionCode = ApplicationExtension.GetAppVersionCode();
        }
        (var installTime, profile.LastUpdateTime) = GetAppTimeInfo();
        // Unlike the update time, which is read anew at each start, a positive install time is
        // kept.
        if (profile.FirstInstallTime <= 0)
            profile.FirstInstallTime = installTime;
    }

    private static (long FirstInstallTime, long LastUpdateTime) GetAppTimeInfo() =>
        (Installation.Current.FirstInstallTime, Installation.Current.LastUpdateTime);

    /// <summary>
    /// Must follow FillInstallFacts, whose times it compares. If day 20000 finds LastActiveDays at
    /// 19998 and ActiveDays at 4, the count becomes 5; another start on day 20000 changes nothing.
    /// </summary>
    private static void CountDay(IncidentalProperty profile)
    {
        var today = DateTimes.GetNowDays();
        var isFirstCount = profile.LastActiveDays <= 0;
        // An installation that was updated before its first day was counted is marked as old and
        // gets no count. Its ActiveDays stays 0, and StartAnalysis then leaves out that property.
        if (isFirstCount && WasUpdated(profile.FirstInstallTime, profile.LastUpdateTime))
        {
            MarkOldUser();
        }
        else if (today != profile.LastActiveDays)
        {
            profile.ActiveDays = isFirstCount ? 1 : profile.ActiveDays + 1;
            profile.LastActiveDays = today;
        }
    }

    /// <summary>
    /// A difference of 120,000 is not an update, 120,001 is. A negative time on either side gives
    /// false.
    /// </summary>
    private static bool WasUpdated(long installTime, long updateTime) =>
        installTime >= 0 && updateTime >= 0 && Math.Abs(installTime - updateTime) > LongestInstallMilliseconds;

    /// <summary>Like the three that follow, it warns and gives -1 until the profile is loaded.</summary>
    public static long GetFirstOpenTime() => Loaded()?.FirstOpenTime ?? -1;

    public static long GetFirstInstallTime() => Loaded()?.FirstInstallTime ?? -1;

    public static long GetLastUpdateTime() => Loaded()?.LastUpdateTime ?? -1;

    public static int GetFirstInstallVersionCode() => Loaded()?.FirstInstallVersionCode ?? -1;

    /// <summary>
    /// The compiler fills in the calling member's name, so the warning names the getter that was
    /// called too early.
    /// </summary>
    private static IncidentalProperty? Loaded([CallerMemberName] string method = "")
    {
        if (_profile.Value is null)
            CallNotInitialized(method);
        return _profile.Value;
    }

    private static void CallNotInitialized(string methodName) =>
        Log.Warning($"Method [{methodName}] can only be called after the analysis library is initialized!", "D_ANALYSIS");

    /// <summary>Whether the game has never been updated here. Once the answer is no, it stays so.</summary>
    public static bool IsNewInstallUser()
    {
        if (Prefs.Default.GetInt(OldUserKey) == 1)
            return false;
        // With a loaded profile the version must also be the first installed one, which catches an
        // update made within the two minutes. Without a profile only the times can be compared.
        var isNew = _profile.Value is { } profile
            ? profile.FirstInstallVersion == Machine.Current.Version && !WasUpdated(profile.FirstInstallTime, profile.LastUpdateTime)
            : !WasUpdated(Installation.Current.FirstInstallTime, Installation.Current.LastUpdateTime);
        if (!isNew)
            MarkOldUser();
        return isNew;
    }

    public static void MarkOldUser() => Prefs.Default.SetInt(OldUserKey, 1);
}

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

/// <summary>Reports the age of the installation as user properties.</summary>
internal static class IncidentalCoreEventClient
{
    public static void StartAnalysis(IAnalysis analysis)
    {
        if (UserProfile.Current is not { } profile)
            return;
        if (profile.ActiveDays > 0)
            analysis.SetUserProperty("activedays", $"{profile.ActiveDays}");
        analysis.SetUserProperty("lib_first_open_timestamp", $"{profile.FirstOpenTime}");
        HandleInstallDaysProperty(profile, analysis);
    }

    private static void HandleInstallDaysProperty(IncidentalProperty profile, IAnalysis analysis)
    {
        // Counts whole days since the first opening, not since the install: 47 hours give 1. A
        // clock set back to before the first opening gives 0 and not a negative number.
        var days = Math.Max(0, Clock.UnixMilliseconds - profile.FirstOpenTime) / TimeSpan.MillisecondsPerDay;
        analysis.SetUserProperty("installDays", $"{days}");
    }
}

/// <summary>Days as analytics counts them: in UTC, whatever the player's time zone.</summary>
internal static class DateTimes
{
    /// <summary>
    /// Days drops the fraction, so the number changes at midnight UTC: 2 January 1970, 23:59, gives
    /// 1.
    /// </summary>
    public static long GetNowDays() => (Clock.UtcNow - DateTime.UnixEpoch).Days;
}

/// <summary>What identifies this build and this machine.</summary>
public static class ApplicationExtension
{
    public static int GetAppVersionCode() => Machine.Current.VersionCode;

    /// <summary>Null when the machine has none.</summary>
    public static string? GetClientId() => Machine.Current.DeviceId?.Trim() is { Length: > 0 } id ? id : null;
}
