using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>The stored state of one sum of revenue: an entry for each condition that it has ever had.</summary>
internal sealed class UserValueRecord : DatedRecord
{
    [Stored] public List<RevenueInfo> RevenueInfos { get; } = [];

    /// <summary>Attaches each condition to the entry stored under its key, or to a new one.</summary>
    public void Init(IEnumerable<UserValueCondition> conditions)
    {
        var stored = RevenueInfos.ToLookup(info => info.EventKey);
        foreach (var condition in conditions)
        {
            if (stored[condition.EventKey].FirstOrDefault() is not { } info)
                RevenueInfos.Add(info = new() { EventKey = condition.EventKey, EventName = condition.EventName });
            info.Condition = condition;
        }
    }
}
