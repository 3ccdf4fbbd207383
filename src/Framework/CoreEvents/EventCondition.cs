namespace Vantrel.Framework.CoreEvents;

/// <summary>A member of a group with its threshold; in a snapshot, with its count.</summary>
internal sealed class EventCondition
{
    [Stored("event_name")] public string EventName { get; init; } = "";
    [Stored("send_threshold")] public int SendThreshold { get; init; }

    public override string ToString() => $"{{event_name:{EventName}, send_threshold:{SendThreshold}}}";
}
