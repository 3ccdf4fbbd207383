using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Analytics;

/// <summary>Where an extension sends what it derives from other events.</summary>
internal sealed record Outlets(IAnalysis Analysis, IAttribution? Attribution, ILogger Logger)
{
    public static Outlets Resolve(ILogger logger)
    {
        var analysis = D.Resolve<IAnalysis>() ?? throw new InvalidOperationException("An extension needs the analytics module.");
        return new(analysis, D.Resolve<IAttribution>(), logger);
    }
}
