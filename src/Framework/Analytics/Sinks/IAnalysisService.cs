using Vantrel.Framework.Analytics.Records;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink for events and user properties.</summary>
internal interface IAnalysisService
{
    AnalysisPlatform Platform { get; }

    void OnSendEvent(EventInfo eventInfo);

    void OnSetUserProperty(PropertyInfo property);
}
