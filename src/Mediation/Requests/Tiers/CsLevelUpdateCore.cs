using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Hears how the sources of one load end, to move the window of the price ladder.</summary>
public interface ICsLevelUpdateCore
{
    void NotifyAdLoadSuccess(IMediationAd ad);

    void NotifyAdLoadFailure(AdParameter adParam);
}

/// <summary>Turns one load's outcome into at most one vote. The level moves when two loads in a row cast the same vote.</summary>
public abstract class AbsCsLevelUpdateCore(CsConfProvider.Conf conf) : ICsLevelUpdateCore
{
    private bool _voted;

    protected enum AdLoadState { Loading, LoadSuccess, LoadFailure }

    protected int OldLevel => conf.Level;

    protected int OriginCsPlatformCount => Ladder.Count;
    protected List<AdParameter> Ladder => conf.OriginCsPlatformRequests;
    protected List<AdParameter> Asked => conf.OptimizedSelectCsPlatformRequests;

    public static ICsLevelUpdateCore Create(CsConfProvider.Conf conf) =>
        conf.ChosenCsV11OptimizeStrategy ? new OptimizedCsLevelUpdateCore(conf) : new CsLevelUpdateCore(conf);

    public void NotifyAdLoadSuccess(IMediationAd ad) => Notify(ad.AdParam, AdLoadState.LoadSuccess);

    public void NotifyAdLoadFailure(AdParameter adParam) => Notify(adParam, AdLoadState.LoadFailure);

    private void Notify(AdParameter source, AdLoadState state)
    {
        if (_voted || source.Platform != conf.CsPlatform || Ladder.Count <= CsConfProvider.WindowSize)
            return;
        if (Judge(source, state) is not var (vote, newLevel))
            return;
        _voted = true;
        TryChangeCsLevel(vote, newLevel);
    }

    /// <summary>The vote and the level that it asks for, or nothing while the outcome is open.</summary>
    protected abstract (CsPreferFlag Vote, int NewLevel)? Judge(AdParameter tier, AdLoadState state);

    private void TryChangeCsLevel(CsPreferFlag vote, int newLevel)
    {
        var voteText = $"{OldLevel}_{vote}";
        if (voteText != AdPrefs.GetCsPreferFlagWithLevel(conf.LevelKey))
        {
            AdPrefs.UpdateCsPreferFlagWithLevel(conf.LevelKey, voteText);
        }
        else if (newLevel != OldLevel)
        {
            AdPrefs.UpdateCsLevel(conf.LevelKey, newLevel);
            AdPrefs.UpdateCsPreferFlagWithLevel(conf.LevelKey, "");
        }
    }
}

/// <summary>
/// A load's vote on where the window of three tiers should move. The names are stored. Each number is the index, among the asked
/// tiers, of the tier that would become the window's middle.
/// </summary>
public enum CsPreferFlag { PreferUpgrade, PreferMiddleMapping, PreferDowngrade }

/// <summary>Votes for a load that asked the level's own tiers. Only the upper two decide.</summary>
public sealed class CsLevelUpdateCore(CsConfProvider.Conf conf) : AbsCsLevelUpdateCore(conf)
{
    private readonly AdLoadState[] _csAdLoadState = new AdLoadState[CsConfProvider.WindowSize];

    protected override (CsPreferFlag, int)? Judge(AdParameter tier, AdLoadState state)
    {
        _csAdLoadState[Asked.IndexOf(tier)] = state;
        return _csAdLoadState switch
        {
            [AdLoadState.LoadSuccess, ..] => Vote(CsPreferFlag.PreferUpgrade),
            [AdLoadState.LoadFailure, AdLoadState.LoadSuccess, ..] => Vote(CsPreferFlag.PreferMiddleMapping),
            [AdLoadState.LoadFailure, AdLoadState.LoadFailure, ..] => Vote(CsPreferFlag.PreferDowngrade),
            _ => null,
        };
    }

    private (CsPreferFlag, int) Vote(CsPreferFlag vote) =>
        (vote, CsConfProvider.GenerateNewLevel(OriginCsPlatformCount, Ladder.IndexOf(Asked[(int)vote])));
}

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
