using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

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
