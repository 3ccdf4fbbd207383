using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Markers;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

public enum AnalysisPlatform { Firebase = 1, Facebook }

/// <summary>Whether an event or a user property goes to the sink of that platform.</summary>
public delegate bool ConditionFilter(AnalysisPlatform platform);

/// <summary>Sends events and user properties. Calls made before analytics has started go out afterwards, in order.</summary>
public interface ICondition
{
    void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters);

    /// <summary>Sends an event that is not sensitive.</summary>
    void SendEvent(string eventName, params EventParameter[] parameters) => SendEvent(eventName, false, parameters);

    void SetUserProperty(string key, string value);
}

/// <summary>Analytics for all platforms.</summary>
[API]
public interface IAnalysis : ICondition, IAwaitInit
{
    /// <summary>Raised after the sinks were given an event.</summary>
    event Action<EventInfo>? OnSendEvent;

    /// <summary>A sender that reaches only the platforms which the filter accepts.</summary>
    ICondition CreateCondition(ConditionFilter? filter);
}
