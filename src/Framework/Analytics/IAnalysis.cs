using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Markers;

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
