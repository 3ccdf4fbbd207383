/*
 * Adds up the revenue that meets one condition and, when the sum reaches the threshold, sends it
 * as an event or keeps it until it may go. AddValue filters through Counts and fires through
 * SendEvent, which puts the value into RevenueStorage while the report range or the activation is
 * missing. CheckActive sets the activation and lets TrySendStorage send what has waited. Without
 * an attached condition, nothing is counted or sent. This class does not save itself, so its
 * caller has to store the changes.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>The running sum of one condition, and the values that wait for its report window or its activation.</summary>
internal sealed class RevenueInfo
{
    /// <summary>Stands in place of an ad network's id, and passes every list of networks.</summary>
    public const int Purchase = -1;
    /// <summary>
    /// Once this many values wait, StorageRevenue drops further ones.
    /// </summary>
    private const int RevenueStorageLimit = 256;
    private const string Currency = "USD";

    [Stored("eventKey")] private string _eventKey = "";

    /// <summary>
    /// An entry without a key of its own goes by its event name.
    /// </summary>
    public string EventKey
    {
        get => _eventKey.Length == 0 ? EventName : _eventKey;
        init => _eventKey = value;
    }

    [Stored] public string EventName { get; init; } = "";
    /// <summary>
    /// Set when the threshold is first reached, even if the value then has to wait. It blocks
    /// further counting only for a condition with SingleEvent.
    /// </summary>
    [Stored] private bool IsAced { get; set; }
    [Stored] private double TotalRevenue { get; set; }
    [Stored] private bool IsActivated { get; set; }
    [Stored] private List<double> RevenueStorage { get; set; } = [];

    /// <summary>Attached at every start; none when the event is no longer configured.</summary>
    public UserValueCondition? Condition { get; set; }

    public void AddValue(double revenue, int platform, double hours, Outlets outlets)
    {
        if (Condition is not { } condition)
        {
            LogMissingCondition(outlets);
            outlets.Logger.Debug("UacTest: UserValueCondition为空，Return");
            return;
        }
        outlets.Logger.Debug("UacTest: UserValueCondition不为空，正常运行");
        if (!Counts(condition, platform, hours, outlets.Logger))
            return;
        // With a rate of 0.5 and a threshold of 1, revenues of 1.2 and 1.0 bring the sum to 0.6
        // and then 1.1. The second fires with 1.1 and the sum restarts at 0, so the excess of 0.1
        // is not carried over.
        TotalRevenue += condition.ValueRate * revenue;
        if (TotalRevenue < condition.ValueThreshold)
            return;
        outlets.Logger.Info($"[{EventName}] Ac");
        // The lambda reads TotalRevenue when it runs, so the reset to 0 has to stay after the
        // shots.
        Firing.Shoot(condition.MultiShotsRate, () => SendEvent(condition, TotalRevenue, hours, outlets));
        outlets.Logger.Debug("UacTest:价值发送成功");
        TotalRevenue = 0;
        IsAced = true;
    }

    private bool Counts(UserValueCondition condition, int platform, double hours, ILogger logger)
    {
        const string InRange = "UacTest:在累积的时间范围之内，正常运行";
        // The chain stops at the first check that fails, so at most one reason is logged. A
        // missing platform list gives null, and null != false holds, so such a condition takes
        // every platform. A threshold of 0 passes, a negative one does not.
        return Check(!(condition.SingleEvent && IsAced), " Is SingleEvent And IsAced",
                "UacTest:UserValueCondition触发或为单一事件，Return", "UacTest: UserValueCondition未触发或非单一事件，正常运行")
            && Check(platform == Purchase || condition.TargetPlatforms?.Contains(platform) != false, "Is Not In Target Platforms",
                "UacTest:UserValueCondition不属于目标平台，返回", "UacTest:UserValueCondition属于目标平台，正常运行")
            && Check(Firing.InWindow(hours, condition.ValueBegin, condition.ValueEnd),
                $" Not In ValueRange [{condition.ValueBegin}, {condition.ValueEnd}] <- [{hours}]",
                "UacTest:不在累积的时间范围之内，正常运行", InRange)
            && Check(condition.ValueThreshold >= 0, $" ValueThreshold < 0 [{condition.ValueThreshold}]", InRange, InRange);

        bool Check(bool holds, string reason, string failedTrace, string passedTrace)
        {
            if (!holds)
                logger.Debug($"[{EventName}]{reason}");
            logger.Debug(holds ? passedTrace : failedTrace);
            return holds;
        }
    }

    private void SendEvent(UserValueCondition condition, double value, double hours, Outlets outlets)
    {
        if (MaySend(condition, hours))
        {
            Send(condition, value, outlets);
            return;
        }
        // MaySend has failed here, so a time inside the report range leaves only the missing
        // activation as the reason.
        outlets.Logger.Debug(condition.InReportRange(hours)
            ? $"[{EventName}] Not Activated "
            : $"[{EventName}] Not In ReportRange [{condition.TimeLimitBegin}, {condition.TimeLimit}] <- [{hours}]");
        StorageRevenue(value);
    }

    private void StorageRevenue(double value)
    {
        if (RevenueStorage.Count < RevenueStorageLimit)
            RevenueStorage.Add(value);
    }

    /// <summary>
    /// A condition that names no activation event needs no flag.
    /// </summary>
    private bool MaySend(UserValueCondition condition, double hours) =>
        condition.InReportRange(hours) && (IsActivated || string.IsNullOrEmpty(condition.ActivateEventName));

    /// <summary>
    /// Analytics gets every value; attribution gets it only when the condition has a key and the
    /// service is present.
    /// </summary>
    private static void Send(UserValueCondition condition, double value, Outlets outlets)
    {
        outlets.Analysis.SendEvent(condition.EventName, ("currency", Currency), ("value", value));
        if (!string.IsNullOrEmpty(condition.AdjustKey))
            outlets.Attribution?.TrackRevenue(condition.AdjustKey, value, Currency);
    }

    /// <summary>Sends the values that have waited, if they may go now. Returns whether it did.</summary>
    public bool TrySendStorage(double hours, Outlets outlets)
    {
        // Tested before the condition, so an entry with nothing waiting logs nothing.
        if (RevenueStorage.Count == 0)
            return false;
        if (Condition is not { } condition)
            return LogMissingCondition(outlets);
        if (!MaySend(condition, hours))
            return false;
        // The list is emptied first, because sending raises an event, which can activate this very entry and call this method again.
        var values = RevenueStorage;
        // A new list is needed here, since Clear would also empty the values about to be sent.
        RevenueStorage = [];
        values.ForEach(value => Send(condition, value, outlets));
        return true;
    }

    /// <summary>Returns whether the event has activated this entry.</summary>
    public bool CheckActive(string eventName, double hours, Outlets outlets)
    {
        // An active entry has nothing to change, so false spares the caller a save.
        if (IsActivated)
            return false;
        if (Condition is null)
            return LogMissingCondition(outlets);
        // Without a configured activation event, whatever event comes first activates the entry.
        var needsNoEvent = string.IsNullOrWhiteSpace(Condition.ActivateEventName);
        if (!needsNoEvent && Condition.ActivateEventName != eventName)
            return false;
        outlets.Logger.Info(needsNoEvent
            ? $"ActivateEventName is null, [{EventName}] IsActivated "
            : $"[{EventName}] IsActivated By [{eventName}]");
        // Must be set before TrySendStorage, whose MaySend reads it. The entry stays active even
        // if the report range holds the values back, and they can go at a later call.
        IsActivated = true;
        TrySendStorage(hours, outlets);
        return true;
    }

    /// <summary>
    /// Returns false so that callers can log and leave in one statement.
    /// </summary>
    private bool LogMissingCondition(Outlets outlets)
    {
        outlets.Logger.Debug($"[{EventName}] UserValueCondition is null");
        return false;
    }

    public override string ToString() => $"{{EventName:{EventName}, TotalRevenue:{TotalRevenue}}}";
}
