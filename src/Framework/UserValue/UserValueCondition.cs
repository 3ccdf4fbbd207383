using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>
/// An event that is sent whenever revenue has added up to a threshold.
/// Windows are hours since the record's start; a negative end leaves one open.
/// </summary>
internal sealed class UserValueCondition : IStoredRecord
{
    [Stored("event_key")] public string? Key { get; init; }
    [Stored("value_threshold")] public double ValueThreshold { get; init; } = -1;
    [Stored("multi_shots_rate")] public float MultiShotsRate { get; init; } = 1;
    [Stored("event_name")] public string EventName { get; init; } = "";
    [Stored("time_limit")] public int TimeLimit { get; init; } = -1;
    [Stored("adjust_key")] public string? AdjustKey { get; init; }
    [Stored("single_event")] public bool SingleEvent { get; init; }
    [Stored("activate_event_name")] public string? ActivateEventName { get; init; }
    [Stored("value_begin")] public int ValueBegin { get; init; }
    [Stored("value_end")] public int ValueEnd { get; init; } = -1;
    [Stored("time_limit_begin")] public int TimeLimitBegin { get; init; }
    [Stored("value_rate")] public float ValueRate { get; init; } = 1;

    /// <summary>The ad networks that count: all without a list, none with an empty one.</summary>
    [Stored("target_platforms")] public List<int>? TargetPlatforms { get; private set; }

    // A missing list is stored as an empty one, which means the opposite; this member tells them apart.
    [Stored("all_platforms")] private bool? AllPlatforms { get; set; }

    public string EventKey => string.IsNullOrEmpty(Key) ? EventName : Key;

    public bool InReportRange(double hours) => Firing.InWindow(hours, TimeLimitBegin, TimeLimit);

    void IStoredRecord.BeforeWrite() => AllPlatforms = TargetPlatforms is null ? true : null;

    void IStoredRecord.AfterRead() => TargetPlatforms = AllPlatforms == true ? null : TargetPlatforms;

    public override string ToString() =>
        $"value_threshold: {ValueThreshold}, multi_shots_rate: {MultiShotsRate}, event_name: {EventName}, time_limit: {TimeLimit}, "
        + $"single_event:{SingleEvent}, activate_event_name: {ActivateEventName}";
}

internal sealed class UserValueConditions : StoredList<UserValueCondition>;
