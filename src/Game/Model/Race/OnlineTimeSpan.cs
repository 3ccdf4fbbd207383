namespace Vantrel.Game.Model.Race;

/// <summary>The times of day between which a robot plays.</summary>
public readonly record struct OnlineTimeSpan(TimeSpan OnlineTime, TimeSpan OfflineTime)
{
    public static OnlineTimeSpan Default { get; } = new(TimeSpan.FromHours(8), TimeSpan.FromHours(23));

    public TimeSpan TotalOnlineTime => OfflineTime - OnlineTime;

    public static TimeSpan Multiply(TimeSpan span, int times) => TimeSpan.FromSeconds(span.TotalSeconds * times);

    /// <summary>
    /// The time played between two moments. If the start lies after that day's <see cref="OfflineTime"/>, the time between the two
    /// is subtracted, so the result may be negative.
    /// </summary>
    public TimeSpan CalculateOnlineTime(DateTime start, DateTime end)
    {
        if (start >= end)
            return TimeSpan.Zero;

        var from = start.TimeOfDay > OnlineTime ? start.TimeOfDay : OnlineTime;
        var to = end.TimeOfDay < OnlineTime ? OnlineTime : end.TimeOfDay > OfflineTime ? OfflineTime : end.TimeOfDay;
        return to - from + Multiply(TotalOnlineTime, (end.Date - start.Date).Days);
    }

    public override string ToString() => $"[{OnlineTime} : {OfflineTime}]";
}
