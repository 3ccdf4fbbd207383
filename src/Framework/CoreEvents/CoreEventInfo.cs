/*
 * Counts the events of one core event's group and fires when each member has reached its
 * threshold. RecordEvent decides whether an event counts now and raises its count; Fire then
 * clears the counts and either sends the core event or, outside the reporting window, keeps a
 * snapshot. CheckReportTime sends the snapshots once the window is open. Condition must be
 * attached first, since without it nothing is counted or sent.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>The state of one core event on this machine: its counts, and the firings that wait for the reporting window.</summary>
internal sealed class CoreEventInfo
{
    private const int MostSnapshots = 50;

    [Stored("eventKey")] private string _eventKey = "";
    private bool _isSending;

    public string EventKey
    {
        // Falls back to the name just as CoreEventCondition.EventKey does, so that a condition
        // without a key finds its stored state again.
        get => _eventKey.Length == 0 ? EventName : _eventKey;
        init => _eventKey = value;
    }

    [Stored] public string EventName { get; init; } = "";
    [Stored] private SerializableDictionary<string, int> CoreDict { get; } = new();
    /// <summary>
    /// Set by a firing and by the sending of snapshots. It stops further counting only when the
    /// condition is a SingleEvent.
    /// </summary>
    [Stored] private bool IsAced { get; set; }
    [Stored("CoreEventGroupStorage")] private List<EventConditions> Snapshots { get; } = [];

    /// <summary>Attached at every start; none when the event is no longer configured.</summary>
    public CoreEventCondition? Condition { get; set; }

    public void RecordEvent(string eventName, double hours, Outlets outlets)
    {
        // Sending a core event calls this method again. If its group names the core event itself, it would fire without end.
        if (_isSending || Condition?.Contains(eventName) == false)
            return;
        // A missing Condition gets past the test above, because null == false is false, and is
        // stopped here with a logged reason. Below this point Condition is therefore not null.
        if (WhyNotCounted(hours) is { } reason)
        {
            outlets.Logger.Debug($"[{EventName}] {reason}");
            return;
        }
        CoreDict.Dictionary[eventName] = CountOf(eventName) + 1;
        // With thresholds of 2 for a and 1 for b, the events a, a, b fire at the third; a further
        // a before b only raises its count.
        if (Condition!.EventGroup.All(member => CountOf(member.EventName) >= member.SendThreshold))
            Fire(Condition, hours, outlets);
    }

    /// <summary>
    /// The null case must come first, since the later ones read Condition. With a TimeLimit of 24,
    /// hour 24 no longer counts, but hours before TimeLimitBegin still do; a firing then waits as a
    /// snapshot.
    /// </summary>
    private string? WhyNotCounted(double hours) => Condition switch
    {
        null => "CoreEventCondition is null",
        { SingleEvent: true } when IsAced => "Is SingleEvent And IsAced",
        _ when !Condition.InAddEventRange(hours) => $"Not In ValueRange [{Condition.EventBegin}, {Condition.EventEnd}] <- [{hours}]",
        { TimeLimit: >= 0 } when hours >= Condition.TimeLimit => $"TimeLimit [{hours}]",
        _ => null,
    };

    private int CountOf(string eventName) => CoreDict.Dictionary.GetValueOrDefault(eventName);

    private void Fire(CoreEventCondition condition, double hours, Outlets outlets)
    {
        outlets.Logger.Info($"[{EventName}] Ac");
        // SendThreshold carries the count reached here, not the threshold. ToList fixes the
        // numbers before the dictionary is cleared below.
        var counts = condition.EventGroup
            .Select(member => new EventCondition { EventName = member.EventName, SendThreshold = CountOf(member.EventName) })
            .ToList();
        Firing.Shoot(condition.MultiShotsRate, () => SendEvent(condition, counts, hours, outlets));
        CoreDict.Dictionary.Clear();
        IsAced = true;
    }

    private void SendEvent(CoreEventCondition condition, List<EventCondition> counts, double hours, Outlets outlets)
    {
        if (condition.InReportRange(hours))
        {
            Send(counts, outlets);
            if (!string.IsNullOrEmpty(condition.AdjustKey))
                outlets.Attribution?.TrackEvent(condition.AdjustKey);
            return;
        }
        outlets.Logger.Debug($"[{EventName}] Not In ReportRange [{condition.TimeLimitBegin}, {condition.TimeLimit}] <- [{hours}]");
        // With fifty snapshots waiting, a further firing is not kept, although its counts are
        // cleared as usual.
        if (Snapshots.Count < MostSnapshots)
            Snapshots.Add(new() { DataList = counts });
    }

    private void Send(List<EventCondition> counts, Outlets outlets)
    {
        _isSending = true;
        outlets.Analysis.SendEvent(EventName, [.. counts.Select(member => new EventParameter(member.EventName, member.SendThreshold))]);
        _isSending = false;
    }

    /// <summary>Sends the firings that have waited, if their window is open. Returns whether it did.</summary>
    public bool CheckReportTime(double hours, Outlets outlets)
    {
        if (Snapshots.Count == 0)
            return false;
        if (Condition is null)
            outlets.Logger.Debug($"[{EventName}] CoreEventCondition is null");
        // Also true for a missing Condition, so the snapshots stay until the event is configured
        // again.
        if (Condition?.InReportRange(hours) != true)
            return false;
        Snapshots.ForEach(snapshot => Send(snapshot.DataList, outlets));
        Snapshots.Clear();
        IsAced = true;
        // True makes CoreEventReporter save the record, so that the next run does not send these
        // snapshots again.
        return true;
    }

    public override string ToString() => $"{{EventKey:{EventKey}, EventName:{EventName}, CoreEventCondition:{Condition}}}";
}
