using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Votes for a load that asked the level's own tiers. Only the upper two decide.</summary>
public sealed class CsLevelUpdateCore(CsConfProvider.Conf conf) : AbsCsLevelUpdateCore(conf)
{
    private readonly bool?[] _filled = new bool?[CsConfProvider.WindowSize];

    protected override (CsPreferFlag, int)? Judge(AdParameter tier, bool loaded)
    {
        _filled[Asked.IndexOf(tier)] = loaded;
        return _filled switch
        {
            [true, ..] => Vote(CsPreferFlag.PreferUpgrade),
            [false, true, ..] => Vote(CsPreferFlag.PreferMiddleMapping),
            [false, false, ..] => Vote(CsPreferFlag.PreferDowngrade),
            _ => null,
        };
    }

    private (CsPreferFlag, int) Vote(CsPreferFlag vote) => (vote, CsConfProvider.GenerateNewLevel(Ladder.Count, Ladder.IndexOf(Asked[(int)vote])));
}
