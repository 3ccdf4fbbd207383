using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Screens.Losing;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

/// <summary>No flow opens the plain revive and fail screens, so these put them in place of the ones that ship.</summary>
public sealed class PlainLossScreenTests
{
    [Fact]
    public void The_plain_revive_screen_revives_for_gold_and_warns_of_the_stars_once()
    {
        using var game = LoseWithStars(show: "Views/GameOver", insteadOf: "Views/GameOver/TimeOut");

        game.Tap("ReviveForGold");
        game.Run(1);
        game.AssertGold(150 - GameOverView.Fee);

        game.RunOutOfTime();
        game.Tap("ReviveForGold");
        game.Tap("Close");
        game.Run(0.7);
        Assert.Contains("Not enough coins.", game.Texts);
        Assert.Contains("You will lose your stars!", game.Texts);
        game.Tap("Close");
        game.RunUntilRoute("/GameFail");
    }

    [Theory]
    [InlineData("Home", "/Home")]
    [InlineData("Try again", "/GameFail/SelectBoosters")]
    public void The_plain_fail_screen_lets_the_player_keep_the_stars(string answer, string route)
    {
        using var game = LoseWithStars(show: "Views/GameFail", insteadOf: "Views/SelectBoosters/Fail");
        var stars = game.View!.Route.Query.GetInt("Stars");
        List<int> kept = [];
        Broker.Default.Subscribe<PlayerUI.AddStars>(message => kept.Add(message.Stars));

        foreach (var tap in (string[])["Close", "Close", answer])
            game.Tap(tap);

        game.RunUntilRoute(route);
        Assert.Equal([stars], kept);
    }

    [Fact]
    public void The_lost_hat_can_be_a_model_that_sparkles_after_a_moment()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddWizardHatLevel() });
        game.Tap("Pause");
        game.Tap("Home");
        game.RunUntil(() => game.CanTap("Stay"));
        var info = Scenes.First<GameOverHatInfo>()!;
        info.HatAssets = ["UI/Hats/1", "UI/Hats/2"];

        Task.WhenAll(info.LoadHat(3), info.LoadHat(2)).Detach();
        game.Run(0.3);
        var sparkle = Assert.Single(info.HatParent.Children, child => child.Name is "1" or "2").GetBelow<Particles>()!;
        Assert.False(sparkle.IsAlive);
        game.Run(0.4);

        Assert.True(sparkle.IsAlive);
    }

    private static Playthrough LoseWithStars(string show, string insteadOf)
    {
        var game = Playthrough.InLevel(5, new() { Prepare = () => Assets.Register(insteadOf, () => Assets.Require<Template>(show)) });
        game.EarnStars();
        game.RunOutOfTime();
        return game;
    }
}
