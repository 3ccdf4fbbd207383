using System.Runtime.CompilerServices;
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Framework.Analytics;

/// <summary>What analytics knows about this installation. It is loaded and brought up to date when analytics starts.</summary>
public static class UserProfile
{
    private const string OldUserKey = "keyUser";
    private const long LongestInstallMilliseconds = 120_000;

    private static readonly HostLocal<IncidentalProperty?> _profile = new(() => null);

    internal static async Task Initialize()
    {
        var archive = await Archives.GetArchiveAsync<IJsonArchive<IncidentalProperty>>("analysis_user_profile");
        var stored = archive.MemoryValue;
        // An earlier version's profile is in a format that is not safe to read.
        if (stored is null)
            Files.Attempt(() => File.Delete(Files.PathOf("incidental.save")));
        var profile = stored is null ? new IncidentalProperty() : stored with { };
        FillInstallFacts(profile);
        CountDay(profile);
        archive.Value = _profile.Value = profile;
        if (profile != stored)
            await archive.Save();
    }

    private static void FillInstallFacts(IncidentalProperty profile)
    {
        if (profile.FirstOpenTime <= 0)
            profile.FirstOpenTime = Clock.UnixMilliseconds;
        if (string.IsNullOrWhiteSpace(profile.FirstInstallVersion))
            (profile.FirstInstallVersion, profile.FirstInstallVersionCode) = (Machine.Current.Version, Machine.Current.VersionCode);
        if (profile.FirstInstallTime <= 0)
            profile.FirstInstallTime = Installation.Current.FirstInstallTime;
        profile.LastUpdateTime = Installation.Current.LastUpdateTime;
    }

    private static void CountDay(IncidentalProperty profile)
    {
        long today = (Clock.UtcNow - DateTime.UnixEpoch).Days;
        var isFirstCount = profile.LastActiveDays <= 0;
        if (isFirstCount && WasUpdated(profile.FirstInstallTime, profile.LastUpdateTime))
            MarkOldUser();
        else if (today != profile.LastActiveDays)
            (profile.ActiveDays, profile.LastActiveDays) = (isFirstCount ? 1 : profile.ActiveDays + 1, today);
    }

    private static bool WasUpdated(long installTime, long updateTime) =>
        installTime >= 0 && updateTime >= 0 && Math.Abs(installTime - updateTime) > LongestInstallMilliseconds;

    internal static void ReportInstall(IAnalysis analysis)
    {
        if (_profile.Value is not { } profile)
            return;
        if (profile.ActiveDays > 0)
            analysis.SetUserProperty("activedays", $"{profile.ActiveDays}");
        analysis.SetUserProperty("lib_first_open_timestamp", $"{profile.FirstOpenTime}");
        analysis.SetUserProperty("installDays", $"{Math.Max(0, Clock.UnixMilliseconds - profile.FirstOpenTime) / TimeSpan.MillisecondsPerDay}");
    }

    /// <summary>Like the three that follow, it warns and gives -1 until the profile is loaded.</summary>
    public static long GetFirstOpenTime() => Loaded()?.FirstOpenTime ?? -1;

    public static long GetFirstInstallTime() => Loaded()?.FirstInstallTime ?? -1;

    public static long GetLastUpdateTime() => Loaded()?.LastUpdateTime ?? -1;

    public static int GetFirstInstallVersionCode() => Loaded()?.FirstInstallVersionCode ?? -1;

    private static IncidentalProperty? Loaded([CallerMemberName] string method = "")
    {
        if (_profile.Value is null)
            Log.Warning($"Method [{method}] can only be called after the analysis library is initialized!", "D_ANALYSIS");
        return _profile.Value;
    }

    /// <summary>Whether the game has never been updated here. Once the answer is no, it stays so.</summary>
    public static bool IsNewInstallUser()
    {
        if (Prefs.Default.GetInt(OldUserKey) == 1)
            return false;
        var isNew = _profile.Value is { } profile
            ? profile.FirstInstallVersion == Machine.Current.Version && !WasUpdated(profile.FirstInstallTime, profile.LastUpdateTime)
            : !WasUpdated(Installation.Current.FirstInstallTime, Installation.Current.LastUpdateTime);
        if (!isNew)
            MarkOldUser();
        return isNew;
    }

    public static void MarkOldUser() => Prefs.Default.SetInt(OldUserKey, 1);
}
