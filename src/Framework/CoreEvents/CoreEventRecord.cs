/*
 * Holds the states of the core events and hands events and time checks on to them with the hours
 * spent so far. Init must run first: it joins the conditions to the stored states and fills the
 * set that Contains searches.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.CoreEvents;

/// <summary>The state of all core events on this machine.</summary>
internal sealed class CoreEventRecord : DatedRecord
{
    private HashSet<string> CoreEventSet { get; } = [];

    [Stored] private List<CoreEventInfo> CoreEventInfos { get; } = [];

    /// <summary>Attaches each condition to the state stored under its key, or to a new one.</summary>
    public void Init(IEnumerable<CoreEventCondition> conditions)
    {
        // A state whose key is no longer configured stays in the list without a condition.
        var stored = CoreEventInfos.ToLookup(info => info.EventKey);
        foreach (var condition in conditions)
        {
            if (stored[condition.EventKey].FirstOrDefault() is not { } info)
                CoreEventInfos.Add(info = new() { EventKey = condition.EventKey, EventName = condition.EventName });
            info.Condition = condition;
            CoreEventSet.UnionWith(condition.EventGroup.Select(member => member.EventName));
        }
    }

    public bool Contains(string eventName) => CoreEventSet.Contains(eventName);

    public void RecordEvent(string eventName, Outlets outlets) =>
        CoreEventInfos.ForEach(info => info.RecordEvent(eventName, CurrentSpentHours, outlets));

    /// <summary>
    /// ConvertAll asks each state before Contains looks at the answers; Any would stop at the first
    /// that sent something.
    /// </summary>
    public bool CheckReportTime(Outlets outlets) =>
        CoreEventInfos.ConvertAll(info => info.CheckReportTime(CurrentSpentHours, outlets)).Contains(true);
}
