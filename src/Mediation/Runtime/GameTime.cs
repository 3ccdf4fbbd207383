namespace Vantrel.Mediation.Runtime;

/// <summary>The wall clock, counted from 1970-01-01 00:00 UTC and rounded to the nearest unit.</summary>
public static class GameTime
{
    public static long GetTimestamps() => Clock.UnixMilliseconds;

    public static long GetTimeSeconds() => Clock.UnixSeconds;
}
