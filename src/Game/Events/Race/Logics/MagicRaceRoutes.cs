using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>The paths of the race's screens, and the keys of what their guards hand them.</summary>
public static class MagicRaceRoutes
{
    /// <summary>The first part of a path, which says who has opened the screen: the home screen's button, or a celebration.</summary>
    public const string From = "From";
    public const string FromHome = "Home";
    public const string FromCelebration = "Progress";

    public const string PlayerRank = "PlayerRank";
    public const string LevelStart = "/Home/SelectBoosters";

    public const string RaceDescription = "RaceDescription";
    public const string RaceTarget = "RaceTarget";
    public const string RacerNames = "RacerNames";

    /// <summary>In spite of their names, these two hold counts of won levels.</summary>
    public const string PreviousRacerRanks = "PreviousRacerRanks";
    public const string CurrentRacerRanks = "CurrentRacerRanks";

    /// <summary>The rows of the robots that had finished before, the latest first.</summary>
    public const string PreviousWinnersIndex = "PreviousWinnersIndex";

    public static string Open(string from) => $"/{from}/MagicRace/Open";

    public static string Progress(string from) => $"/{from}/MagicRace/Progress";

    public static string Reward(object rank) => $"/MagicRace/Reward/{rank}";

    /// <summary>The offer of a new race, with that text added to the query.</summary>
    public static RouteLocation Offer(string from, string description, System.Collections.Specialized.NameValueCollection query)
    {
        query[RaceDescription] = description;
        return (Open(from), query);
    }
}
