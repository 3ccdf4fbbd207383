using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.LevelDialogs;

/// <summary>Short cuts to the situations in which a level's dialogs open.</summary>
internal static class DialogPlays
{
    /// <summary>Gives one of each prop for use within a level, so that the level offers no value pack at its start.</summary>
    public static void Stocked(Player player)
    {
        foreach (var prop in (string[])[ItemNames.BoxAdder, ItemNames.Magnifier, ItemNames.Agitator])
            player.AddItem(prop, 1);
    }

    public static void EarnStars(this Playthrough game)
    {
        new Robot(game) { SecondsPerTap = 0.3 }.TapUntil(() => game.Game!.MatchNum > 0);
        game.Run(1);
    }

    /// <summary>The screen tells that the stars earned so far and a life would be lost.</summary>
    public static void AssertWarnsOfStars(this Playthrough game) => Assert.Equal(
        ["You will lose", $"{game.Game!.EarnedStars}", "1"],
        game.Texts.SkipWhile(text => !text.StartsWith("You will")).Take(3));

    public static int SecondsLeft(this Playthrough game) => game.Game!.GetComponent<ICountdown>()!.Time.Value;

    /// <summary>The profile as the file has it. Reading it while a chest is ready counts that chest as opened, as a start does.</summary>
    public static Player Saved(this Playthrough game) => new JsonStorage<Player>(Store.PlayerKey).Data;

    public static void AssertGold(this Playthrough game, int gold) =>
        Assert.Equal((gold, gold), (game.Shown.Gold.Count.Value, game.Saved().QueryItemCount(ItemNames.GoldCoins)));
}
