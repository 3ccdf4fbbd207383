using Vantrel.Game.Core.Records;

namespace Vantrel.Game.Lives;

/// <summary>The saved lives. Starts are Unix seconds, 0 for none; durations are seconds.</summary>
public sealed record PowerPreference
{
    [Stored("startedTime")] public long StartedTime { get; init; }
    [Stored("power")] public int Power { get; init; }
    [Stored("unlimitedPropStarted")] public long UnlimitedPropStarted { get; init; }
    [Stored("unlimitedDuration")] public long UnlimitedDuration { get; init; }
    [Stored("unlimitedPlayed")] public long UnlimitedPlayed { get; init; }
    [Stored("earlierPropStarted")] public long EarlierPropStarted { get; init; }
    [Stored("earlierDuration")] public long EarlierDuration { get; init; }
    [Stored("earlierPlayed")] public long EarlierPlayed { get; init; }
    [Stored("unReleaseUnlimitedDuration")] public long UnReleaseUnlimitedDuration { get; init; }

    /// <summary>Absent until unlimited lives are first paid for.</summary>
    [Stored("receipts")] public Receipts? Receipts { get; init; }
}
