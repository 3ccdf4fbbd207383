using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

public enum AnalysisPlatform { Firebase = 1, Facebook }

/// <summary>Whether an event or a user property goes to the sink of that platform.</summary>
public delegate bool ConditionFilter(AnalysisPlatform platform);

/// <summary>Analytics for all platforms.</summary>
[API]
public interface IAnalysis : ICondition, IAwaitInit
{
    /// <summary>Raised after the sinks were given an event.</summary>
    event Action<EventInfo>? OnSendEvent;

    /// <summary>A sender that reaches only the platforms which the filter accepts.</summary>
    ICondition CreateCondition(ConditionFilter? filter);
}

/// <summary>Sends events and user properties. Calls made before analytics has started go out afterwards, in order.</summary>
public interface ICondition
{
    void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters);

    /// <summary>Sends an event that is not sensitive.</summary>
    void SendEvent(string eventName, params EventParameter[] parameters) => SendEvent(eventName, false, parameters);

    void SetUserProperty(string key, string value);
}

/// <summary>Reports to the attribution service. Calls made before analytics has started go out afterwards, in order.</summary>
[API]
public interface IAttribution
{
    event Action<EventToken>? OnTrackEvent;
    event Action<TrackedTransaction>? OnTrackTransaction;
    event Action<RevenueEvent>? OnTrackRevenueEvent;
    event Action<AdjustAdRevenue>? OnTrackAdjustAdRevenue;

    void TrackEvent(string eventToken);
    void TrackTransaction(string transactionId, string eventToken, double revenue, string currency);
    void TrackRevenue(string eventToken, double revenue, string currency);
    void TrackAdRevenue(AdjustAdRevenue adRevenue);
}

/// <summary>Facts that go with crash reports.</summary>
[API]
public interface ICrash
{
    event Action<CrashKey>? OnSetCrashKey;

    void SetCrashKey(string key, string value);
    void SetUserId(string identifier);
}
