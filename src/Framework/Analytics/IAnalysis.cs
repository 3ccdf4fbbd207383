namespace Vantrel.Framework.Analytics;

public enum AnalysisPlatform { Firebase = 1, Facebook }

/// <summary>Sends events and user properties. Calls made before analytics has started go out afterwards, in order.</summary>
public interface IAnalysisCondition
{
    void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters);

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

public static class AnalysisExtension
{
    /// <summary>Sends an event that is not sensitive.</summary>
    public static void SendEvent(this IAnalysisCondition analysis, string eventName, params EventParameter[] parameters) =>
        analysis.SendEvent(eventName, false, parameters);
}
