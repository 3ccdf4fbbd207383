namespace Vantrel.Engine.Hosting;

/// <summary>The set-up of a host without a window.</summary>
public sealed record HeadlessOptions
{
    public int Seed { get; init; } = 1;

    /// <summary>Left out, the host makes a folder of its own and deletes it when it ends.</summary>
    public string? DataDirectory { get; init; }

    public string? CacheDirectory { get; init; }

    public DateTime UtcNow { get; init; } = new(2027, 1, 5, 12, 0, 0, DateTimeKind.Utc);

    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;
}
