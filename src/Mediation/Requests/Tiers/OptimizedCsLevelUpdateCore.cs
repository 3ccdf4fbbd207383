using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Votes for a load that skipped cached tiers: up when a tier at or above the window's top fills, down when all asked of its upper two fail.</summary>
public sealed class OptimizedCsLevelUpdateCore : AbsCsLevelUpdateCore
{
    private readonly List<AdParameter> _determineDowngrade;

    public OptimizedCsLevelUpdateCore(CsConfProvider.Conf conf) : base(conf) =>
        _determineDowngrade = [.. Asked.Intersect(conf.NormalSelectCsPlatformRequests.Take(2))];

    protected override (CsPreferFlag, int)? Judge(AdParameter tier, bool loaded)
    {
        if (loaded && Ladder.IndexOf(tier) <= Conf.Level)
            return (CsPreferFlag.PreferUpgrade, Math.Max(0, Conf.Level - 1));
        if (!loaded && _determineDowngrade.Remove(tier) && _determineDowngrade.Count == 0)
            return (CsPreferFlag.PreferDowngrade, Math.Min(Conf.Level + 1, Ladder.Count - CsConfProvider.WindowSize));
        return null;
    }
}
