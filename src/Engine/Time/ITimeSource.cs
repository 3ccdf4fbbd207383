namespace Vantrel.Engine.Time;

/// <summary>Where the clocks get their time from.</summary>
public interface ITimeSource
{
    /// <summary>Time since the start. It never runs backwards, and goes on while the machine sleeps.</summary>
    TimeSpan Elapsed { get; }

    DateTime UtcNow { get; }

    TimeZoneInfo Zone { get; }
}
