namespace Vantrel.Engine.Time;

/// <summary>Time that passes only when it is told to. Setting <see cref="UtcNow"/> is a player changing the system's clock.</summary>
public sealed class ManualTime(DateTime utcNow, TimeZoneInfo zone) : ITimeSource
{
    public TimeSpan Elapsed { get; private set; }

    public DateTime UtcNow { get; set; } = utcNow;

    public TimeZoneInfo Zone { get; set; } = zone;

    /// <summary>Lets time pass without a frame, as while the machine sleeps.</summary>
    public void Advance(TimeSpan span)
    {
        Elapsed += span;
        UtcNow += span;
    }
}
