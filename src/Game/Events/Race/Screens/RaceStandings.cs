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

        // Taken as a list, for a nickname may hold a comma.
        Names = query.GetValues(RacerNames) ?? [];
        Racers = [.. query.GetIntArray(PreviousRacerRanks).Zip(query.GetIntArray(CurrentRacerRanks)).Select((counts, row) => new Racer(row, counts.First, counts.Second, Target))];

        var latestWinnersFirst = query.GetIntArray(PreviousWinnersIndex);
        ByPlace = [.. Racers.OrderByDescending(racer => racer.Current).ThenByDescending(racer => Array.IndexOf(latestWinnersFirst, racer.Row))];
    }

    public int Target { get; }

    public IReadOnlyList<string> Names { get; }

    public IReadOnlyList<Racer> Racers { get; }

    /// <summary>The leader first. Of racers who are level, those who finished earlier lead, and then the upper rows.</summary>
    public IReadOnlyList<Racer> ByPlace { get; }

    public bool IsCompleted => Racers is [{ HasFinished: true }, ..];

    public bool IsRankOut => !IsCompleted && Racers.Count(racer => racer.HasFinished) >= MagicRaceRewards.RewardedPlaces;

    public readonly record struct Racer(int Row, int Previous, int Current, int Target)
    {
        public bool HadFinished => Previous >= Target;

        public bool HasFinished => Current >= Target;

        public bool FinishesNow => HasFinished && !HadFinished;
    }
}
