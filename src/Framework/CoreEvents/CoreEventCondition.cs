using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>
/// A core event: one that is sent when every event of its group has been seen often enough.
/// Windows are hours since the record's start; a negative end leaves one open.
/// </summary>
internal sealed class CoreEventCondition
{
    [Stored("event_key")] public string? Key { get; init; }
    [Stored("event_name")] public string EventName { get; init; } = "";
    [Stored("event_begin")] public double EventBegin { get; init; }
    [Stored("event_end")] public double EventEnd { get; init; } = -1;
    [Stored("time_limit_begin")] public double TimeLimitBegin { get; init; }
    [Stored("time_limit")] public double TimeLimit { get; init; } = -1;
    [Stored("multi_shots_rate")] public float MultiShotsRate { get; init; } = 1;
    [Stored("adjust_key")] public string? AdjustKey { get; init; }
    [Stored("single_event")] public bool SingleEvent { get; init; }
    [Stored("event_group")] public EventCondition[] EventGroup { get; init; } = [];

    public string EventKey => string.IsNullOrEmpty(Key) ? EventName : Key;

    public bool Contains(string eventName) => Array.Exists(EventGroup, member => member.EventName == eventName);

    public bool InAddEventRange(double hours) => Firing.InWindow(hours, EventBegin, EventEnd);

    public bool InReportRange(double hours) => Firing.InWindow(hours, TimeLimitBegin, TimeLimit);

    public override string ToString() =>
        $"{{event_key:{Key}, event_name:{EventName}, multi_shots_rate:{MultiShotsRate}, time_limit:{TimeLimit}, "
        + $"single_event:{SingleEvent}, event_group:{{{string.Join(", ", EventGroup.AsEnumerable())}}} }}";
}

internal sealed class CoreEventConditions : StoredList<CoreEventCondition>;

/// <summary>A member of a group with its threshold; in a snapshot, with its count.</summary>
internal sealed class EventCondition
{
    [Stored("event_name")] public string EventName { get; init; } = "";
    [Stored("send_threshold")] public int SendThreshold { get; init; }

    public override string ToString() => $"{{event_name:{EventName}, send_threshold:{SendThreshold}}}";
}

/// <summary>The counts of a group at one firing.</summary>
internal sealed class EventConditions : StoredList<EventCondition>;
