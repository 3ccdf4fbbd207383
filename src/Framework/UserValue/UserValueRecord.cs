using Vantrel.Framework.Analytics;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>The stored state of one sum of revenue: an entry for each condition that it has ever had.</summary>
internal sealed class UserValueRecord : DatedRecord
{
    [Stored] private List<RevenueInfo> RevenueInfos { get; } = [];

    private HashSet<string> ActivateEventNameSet { get; } = [];

    /// <summary>Attaches each condition to the entry stored under its key, or to a new one.</summary>
    public void Init(IEnumerable<UserValueCondition> conditions)
    {
        var stored = RevenueInfos.ToLookup(info => info.EventKey);
        foreach (var condition in conditions)
        {
            if (stored[condition.EventKey].FirstOrDefault() is not { } info)
                RevenueInfos.Add(info = new() { EventKey = condition.EventKey, EventName = condition.EventName });
            info.Condition = condition;
            if (!string.IsNullOrWhiteSpace(condition.ActivateEventName))
                ActivateEventNameSet.Add(condition.ActivateEventName);
        }
    }

    public void AddValue(double revenue, int platform, Outlets outlets) =>
        RevenueInfos.ForEach(info => info.AddValue(revenue, platform, CurrentSpentHours, outlets));

    /// <summary>Returns whether any waiting value was sent.</summary>
    public bool CheckReportTime(Outlets outlets) =>
        RevenueInfos.ConvertAll(info => info.TrySendStorage(CurrentSpentHours, outlets)).Contains(true);

    /// <summary>Returns whether the event has activated any entry.</summary>
    public bool CheckActive(string eventName, Outlets outlets) =>
        ActivateEventNameSet.Contains(eventName)
        && RevenueInfos.ConvertAll(info => info.CheckActive(eventName, CurrentSpentHours, outlets)).Contains(true);
}
