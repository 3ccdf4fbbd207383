using System.Collections.Specialized;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Race;
using static Vantrel.Game.Events.Race.Logics.MagicRaceRoutes;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>The racers before and after one update of the race. Row 0 is the player.</summary>
public sealed class RaceStandings
{
    public RaceStandings(NameValueCollection query)
    {
        Target = query.GetInt(RaceTarget);

        // The names are read as separate values and not split at commas, because a nickname may contain one.
        Names = query.GetValues(RacerNames) ?? [];
        var wonLevels = query.GetIntArray(PreviousRacerRanks).Zip(query.GetIntArray(CurrentRacerRanks));
        Racers = [.. wonLevels.Select((counts, row) => new Racer(row, counts.First, counts.Second, Target))];

        var latestWinnersFirst = query.GetIntArray(PreviousWinnersIndex);
        var leaderFirst = Racers
            .OrderByDescending(racer => racer.Current)
            .ThenByDescending(racer => Array.IndexOf(latestWinnersFirst, racer.Row));
        ByPlace = [.. leaderFirst];
    }

    public int Target { get; }

    public IReadOnlyList<string> Names { get; }

    public IReadOnlyList<Racer> Racers { get; }

    /// <summary>The leader first. Of racers who are level, those who finished earlier lead, and then the upper rows.</summary>
    public IReadOnlyList<Racer> ByPlace { get; }

    public bool IsCompleted => Racers is [{ HasFinished: true }, ..];

    public bool IsRankOut => !IsCompleted && Racers.Count(racer => racer.HasFinished) >= MagicRaceRewards.RewardedPlaces;

    public sealed record Racer(int Row, int Previous, int Current, int Target)
    {
        public bool HadFinished => Previous >= Target;

        public bool HasFinished => Current >= Target;

        public bool FinishesNow => HasFinished && !HadFinished;
    }
}
