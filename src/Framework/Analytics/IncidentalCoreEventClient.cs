namespace Vantrel.Framework.Analytics;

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
        var days = Math.Max(0, Clock.UnixMilliseconds - profile.FirstOpenTime) / TimeSpan.MillisecondsPerDay;
        analysis.SetUserProperty("installDays", $"{days}");
    }
}
