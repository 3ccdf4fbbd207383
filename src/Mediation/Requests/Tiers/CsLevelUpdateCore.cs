using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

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
