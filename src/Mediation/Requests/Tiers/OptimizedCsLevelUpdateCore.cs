using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>
/// Votes for a load that skipped cached tiers: up when one of its upgrade tiers brings an ad, and down when all of its downgrade
/// tiers have failed.
/// </summary>
public sealed class OptimizedCsLevelUpdateCore(CsConfProvider.Conf conf) : AbsCsLevelUpdateCore(conf)
{
    private readonly OptimizedCsLevelDecisionMaker _decision = new(conf);
    private readonly HashSet<AdParameter> _failed = [];

    protected override (CsPreferFlag, int)? Judge(AdParameter tier, AdLoadState state)
    {
        if (state == AdLoadState.LoadSuccess)
            return _decision.DetermineUpgradeUnits.Contains(tier) ? (CsPreferFlag.PreferUpgrade, Math.Max(0, OldLevel - 1)) : null;
        _failed.Add(tier);
        return _decision.CanDowngrade && _failed.IsSupersetOf(_decision.DetermineDowngradeUnits)
            ? (CsPreferFlag.PreferDowngrade, Math.Min(OldLevel + 1, OriginCsPlatformCount - CsConfProvider.WindowSize))
            : null;
    }
}
