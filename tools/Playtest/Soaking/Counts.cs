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

    public static IEnumerable<string> BelowZero(Playthrough game) =>
        Of(game).Where(count => count.Value < 0).Select(count => $"{count.Name} is {count.Value}")
            .Concat(Sight.Texts.Where(text => _negativeNumber.IsMatch(text.Value) && !IsPriceOfALife(text)).Select(text => $"{text.Node.Path} reads \"{text.Value}\""));

    private static bool IsPriceOfALife(Text text) => text is { Value: "-1", Node.Parent.Name: "Heart" or "Power" };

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
            ("the lives", PowerManager.Instance.Power),
            ("the seconds of unlimited lives", PowerManager.Instance.Prop.UnlimitedDuration),
            ("the seconds left", game.Game is { IsStarted: true } level ? level.SecondsLeft : 0),
        ];
    }

    private static (string, long)[] OfItem(Player player, string name) =>
        [(name, player.QueryItemCount(name)), ($"the free {name}", player.QueryItemFreeCount(name))];
}
