namespace Vantrel.Game.Model.Profile;

/// <summary>The saved record of how often the game was launched, and of the last day the player counted as active.</summary>
public sealed class AppUsage
{
    [Stored("opens")] public int Opens { get; private set; }
    [Stored("lastOpenDate")] private string? LastOpenDay { get; set; }
    [Stored("currentOpenDate")] private string? CurrentOpenDay { get; set; }
    [Stored("lastDailyActiveDate")] private string? LastActiveDay { get; set; }

    public DateTime LastOpenDate { get; set; }
    public DateTime LastDailyActiveDate { get; set; }

    public bool IsFirstOpen => Opens == 1;
    public bool IsDailyActive => LastDailyActiveDate == Today;

    private static DateTime Today => Clock.LocalNow.Date;

    /// <summary>Counts a launch. The two date properties have their stored values only after this call.</summary>
    public void AppOpen()
    {
        Opens++;
        LastOpenDay = CurrentOpenDay;
        CurrentOpenDay = StoredTime.Write(Today);
        LastOpenDate = StoredTime.Read(LastOpenDay);
        LastDailyActiveDate = StoredTime.Read(LastActiveDay);
    }

    public void DailyActive()
    {
        LastDailyActiveDate = Today;
        LastActiveDay = StoredTime.Write(Today);
    }
}
