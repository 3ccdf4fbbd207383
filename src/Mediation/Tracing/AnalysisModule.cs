using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;

namespace Vantrel.Mediation.Tracing;

/// <summary>Sends the mediation's events, to the backend's analytics only. A failure there never reaches the ads.</summary>
public static class AnalysisModule
{
    public const int LongestText = 99;

    private static readonly HostLocal<ICondition?> _analysis =
        new(() => D.Resolve<IAnalysis>()?.CreateCondition(platform => platform == AnalysisPlatform.Firebase));

    public static void SendEvent(string eventName, AnalysisParamsBuilder parameters) => MainThread.Run(() =>
    {
        try
        {
            _analysis.Value?.SendEvent(eventName, false, [.. parameters]);
        }
        catch (Exception error)
        {
            Log.Info("Analytic error:" + error);
        }
    });
}
