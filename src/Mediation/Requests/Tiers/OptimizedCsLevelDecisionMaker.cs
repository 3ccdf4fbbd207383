using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Which of the asked tiers speak for a move, when cached tiers were skipped.</summary>
internal sealed class OptimizedCsLevelDecisionMaker(CsConfProvider.Conf conf)
{
    /// <summary>Those at or above the window's top.</summary>
    public AdParameter[] DetermineUpgradeUnits { get; } = [.. conf.OptimizedSelectCsPlatformRequests.Intersect(conf.OriginCsPlatformRequests.Take(conf.Level + 1))];

    /// <summary>Those of the window's upper two.</summary>
    public AdParameter[] DetermineDowngradeUnits { get; } = [.. conf.OptimizedSelectCsPlatformRequests.Intersect(conf.NormalSelectCsPlatformRequests.Take(2))];

    public bool CanDowngrade => DetermineDowngradeUnits.Length > 0;
}
