using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>For a load that skipped cached tiers, says which of the asked tiers decide whether the window moves.</summary>
internal sealed class OptimizedCsLevelDecisionMaker(CsConfProvider.Conf conf)
{
    /// <summary>The asked tiers at or above the window's top. An ad from any of them is a vote to move up.</summary>
    public AdParameter[] DetermineUpgradeUnits { get; } =
        [.. conf.OptimizedSelectCsPlatformRequests.Intersect(conf.OriginCsPlatformRequests.Take(conf.Level + 1))];

    /// <summary>The asked tiers among the window's upper two. When all of them fail, that is a vote to move down.</summary>
    public AdParameter[] DetermineDowngradeUnits { get; } =
        [.. conf.OptimizedSelectCsPlatformRequests.Intersect(conf.NormalSelectCsPlatformRequests.Take(2))];

    public bool CanDowngrade => DetermineDowngradeUnits.Length > 0;
}
