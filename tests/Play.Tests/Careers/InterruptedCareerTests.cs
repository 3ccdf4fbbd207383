using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Careers;

/// <summary>Closing the game during or after a celebration leads to the same chests as playing on.</summary>
public sealed class InterruptedCareerTests
{
    private const int StarsPerWin = 380;

    /// <summary>The seconds after coming home: before anything is shown, around the openings, and when all is over.</summary>
    private static readonly double[] _closingMoments = [0, 20, 3, 6, 20];

    [Theory]
    [InlineData(1, 12)]
    [InlineData(36, 51)]
    public void A_career_brings_the_same_chests_however_often_the_game_is_closed(int firstLevel, int lastLevel)
    {
        var straight = Play(firstLevel, lastLevel, afterWin: static (game, _) => game.SeeCelebrationsOut());
        var interrupted = Play(firstLevel, lastLevel, afterWin: CloseAndReopen);

        Assert.Equal(straight, interrupted);
        Assert.Contains(straight, line => line.Contains("star chest with a prop"));
    }

    private static List<string> Play(int firstLevel, int lastLevel, Action<Playthrough, int> afterWin)
    {
        using var game = Playthrough.AtHome(firstLevel);
        List<string> lines = [];
        for (var level = firstLevel; level <= lastLevel; level++)
        {
            PreparedWin.ComeHome(StarsPerWin);
            var chests = $"star chest with {KindOf(game.Player.StarChestRewardData)}, "
                + $"level chest with {KindOf(game.Player.LevelChestRewardData)}";
            afterWin(game, level - firstLevel);
            lines.Add($"{level}: {chests}; {Counters(game.Player.StarChestProgress, "star")}; {Counters(game.Player.LevelChest, "level")}");
        }

        return lines;
    }

    /// <summary>A restart begins the random numbers anew, so only the table that a reward comes from can be compared.</summary>
    private static string KindOf(ChestRewardData? chest) => chest?.ChestItems?.Single().ItemName switch
    {
        null => "nothing",
        ItemNames.GoldCoins => "gold",
        ItemNames.Magnifier or ItemNames.Agitator or ItemNames.BoxAdder => "a prop",
        _ => "a booster",
    };

    private static string Counters(Chest chest, string kind) =>
        $"{chest.TotalValue} - {chest.UnlockedValue} of {chest.UnlockRequired}, count {Prefs.Default.GetInt(kind + "-BoxCount", -1)}";

    private static void CloseAndReopen(Playthrough game, int win)
    {
        var seconds = _closingMoments[win % _closingMoments.Length];
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end; game.Run(0.25))
            Prompts.AnswerOne();
        game.Restart();
        game.RunUntilScene("Home");
    }
}
