using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Analytics;

public enum AnalysisPlatform { Firebase = 1, Facebook }

/// <summary>Sends events and user properties. Calls made before analytics has started go out afterwards, in order.</summary>
public interface IAnalysisCondition
{
    void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters);

    /// <summary>Sends an event that is not sensitive.</summary>
    void SendEvent(string eventName, params EventParameter[] parameters) => SendEvent(eventName, false, parameters);

    void SetUserProperty(string key, string value);
}

/// <summary>Analytics for all platforms.</summary>
[API]
public interface IAnalysis : IAnalysisCondition
{
    /// <summary>Raised after the sinks were given an event.</summary>
    event Action<EventInfo>? OnSendEvent;

    Task<InitResult> InitTask { get; }

    /// <summary>A sender that reaches only the platforms which the filter accepts.</summary>
    IAnalysisCondition CreateCondition(Func<AnalysisPlatform, bool>? filter);
}
