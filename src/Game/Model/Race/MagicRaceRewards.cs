/*
 * Fixed prize lists for the first three places of a race, chosen by rank through GetRewards. Each
 * list is built once and shared by all callers.
 */
using Vantrel.Game.Model.Profile;
using static Vantrel.Game.Core.State.ItemNames;

namespace Vantrel.Game.Model.Race;

/// <summary>The prizes of the race, by place.</summary>
public static class MagicRaceRewards
{
    /// <summary>
    /// Separate from the switch in GetRewards, so a change here alone adds or removes no prize.
    /// </summary>
    public const int RewardedPlaces = 3;

    /// <summary>The name under which the prize and its bonuses are reported.</summary>
    public const string ChestName = "MagicRaceChest";

    public static IReadOnlyList<Items.Reward> FirstRewards { get; } =
        [new(Magnet, 1), new(Stopwatch, 1), new(Agitator, 1), new(Magnifier, 1), new(GoldCoins, 15)];

    public static IReadOnlyList<Items.Reward> SecondRewards { get; } = [new(Magnet, 1), new(Stopwatch, 1), new(GoldCoins, 10)];

    public static IReadOnlyList<Items.Reward> ThirdRewards { get; } = [new(Agitator, 1), new(Magnifier, 1)];

    /// <summary>
    /// A rank outside 1 to 3, such as 0 or 4, gives an empty list, never null.
    /// </summary>
    public static IReadOnlyList<Items.Reward> GetRewards(int rank) => rank switch
    {
        1 => FirstRewards,
        2 => SecondRewards,
        3 => ThirdRewards,
        _ => [],
    };
}
