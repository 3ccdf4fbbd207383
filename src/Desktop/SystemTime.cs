/*
 * Reads a per-system clock through one private method and takes a first reading at construction,
 * so elapsed time counts from there, whereas the date and zone come straight from .NET.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Vantrel.Desktop;

/// <summary>The machine's clocks. Elapsed time goes on while the machine sleeps, because lives refill by it.</summary>
internal sealed class SystemTime : ITimeSource
{
    private const int LinuxBootClock = 7;
    private const int MacContinuousClock = 6;

    private readonly TimeSpan _start = Read();

    public TimeSpan Elapsed => Read() - _start;
    public DateTime UtcNow => DateTime.UtcNow;
    public TimeZoneInfo Zone => TimeZoneInfo.Local;

    private static TimeSpan Read()
    {
        if (OperatingSystem.IsWindows())
            return Stopwatch.GetElapsedTime(0);
        _ = ReadClock(OperatingSystem.IsLinux() ? LinuxBootClock : MacContinuousClock, out var time);
        // A tick is 100 ns and the rest is cut off: 2 s and 1,550 ns give 20,000,015 ticks.
        return new(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick);
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clock, out ClockReading time);

    /// <summary>
    /// The native call fills this by position, so the seconds must stay first.
    /// </summary>
    private readonly record struct ClockReading(long Seconds, long Nanoseconds);
}
