/*
 * Supplies the soak with two checks, each giving one sentence per wrong count and nothing when all
 * is well. One looks for values below zero in the game's state and in the visible texts; the other
 * compares the shown gold and props with the profile. Soak takes only the first sentence, so the
 * order of the sources decides which is reported.
 */
using System.Text.RegularExpressions;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Playtest.Soaking;

/// <summary>Everything that the game counts for the player: saved, shown, and written on the screen.</summary>
internal static class Counts
{
    /// <summary>A minus before a number, unless that is a discount.</summary>
    private static readonly Regex _negativeNumber = new(@"(?<![a-wyzA-Z\d])-(?>\d+)(?!%)");

    /// <summary>
    /// The pattern passes over "3-5" and "-50%": its atomic group keeps the 50 whole, so it cannot
    /// match "-5" instead.
    /// </summary>
    public static IEnumerable<string> BelowZero(Playthrough game) =>
        Of(game).Where(count => count.Value < 0).Select(count => $"{count.Name} is {count.Value}")
            .Concat(Sight.Texts
                .Where(text => _negativeNumber.IsMatch(text.Value) && !IsPriceOfALife(text))
                .Select(text => $"{text.Node.Path} reads \"{text.Value}\""));

    /// <summary>
    /// Only an exact "-1" is excused; "-2" under the same parent is still reported.
    /// </summary>
    private static bool IsPriceOfALife(Text text) => text is { Value: "-1", Node.Parent.Name: "Heart" or "Power" };

    /// <summary>The gold and props that the screens show otherwise than the profile holds them, and what is still held back.</summary>
    public static IEnumerable<string> ShownWrongly(Playthrough game)
    {
        foreach (var name in ReactStore.Props.Names.Prepend(ItemNames.GoldCoins))
        {
            var shown = (name == ItemNames.GoldCoins ? game.Shown.Gold : game.Shown.MatchProps(name)).Count.Value;
            if (game.Player.QueryItemCount(name) is var owned && owned != shown)
                yield return $"{name} shows {shown}, but the profile holds {owned}";
        }

        // A reward in flight also lands here, so Soak lets some seconds pass and asks again before
        // it reports.
        if (game.Player.UnSavedGoldCount is > 0 and var gold)
            yield return $"{gold} gold from a chest have not arrived";
        if (PowerManager.Instance.UnReleaseUd is > 0 and var seconds)
            yield return $"{seconds} s of unlimited lives from a chest have not arrived";
    }

    /// <summary>
    /// The list is filled at once, so calling BelowZero reads every count, even if only the first
    /// result is used. Without a started level the seconds left count as 0.
    /// </summary>
    private static IEnumerable<(string Name, long Value)> Of(Playthrough game)
    {
        var player = game.Player;
        return
        [
            .. Database.Resolve<ItemData>().Definitions.SelectMany(item => OfItem(player, item.Name)),
            .. ReactStore.Props.Names.Select(name => ($"the shown free {name}", (long)game.Shown.MatchProps(name).FreeCount.Value)),
            ("the gold from chests", player.UnSavedGoldCount),
            ("the stars", player.StarChest.TotalValue),
            ("the stars towards a chest", player.StarChestProgress.TotalValue),
            ("the win streak", player.WinStreak),
            ("the seconds of unlimited lives", PowerManager.Instance.Prop.UnlimitedDuration),
            ("the seconds left", game.Game is { IsStarted: true } level ? level.SecondsLeft : 0),
        ];
    }

    /// <summary>
    /// Separate entries let a negative free count show even when the item's other count is
    /// positive.
    /// </summary>
    private static (string, long)[] OfItem(Player player, string name) =>
        [(name, player.QueryItemCount(name)), ($"the free {name}", player.QueryItemFreeCount(name))];
}
