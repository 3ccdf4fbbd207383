using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Analytics.Logging;

/// <summary>The logger of analytics, through which those of the sinks write too.</summary>
internal sealed class AnalysisLogger() : ModuleLogger("D_ANALYSIS", LevelOf<AnalysisSetting>())
{
    private static readonly HostLocal<ILogger> _instance = new(() => new AnalysisLogger());

    public static ILogger Instance => _instance.Value;
}
