using Vantrel.Game.Lives;
using Vantrel.Game.Screens.Playing;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class PauseTests
{
    [Theory]
    [InlineData(1, "Continue")]
    [InlineData(5, "Close")]
    [InlineData(5, "Home", "Stay")]
    [InlineData(5, "Restart", "Close")]
    public void The_level_stands_still_until_the_player_goes_on(int level, params string[] taps)
    {
        using var game = Playthrough.InLevel(level);
        var root = game.Route!;
        game.PressKey(Key.Escape);
        var countdown = game.Texts.FirstOrDefault(text => text.Contains(':'));
        foreach (var tap in taps)
        {
            game.Run(2);
            Assert.True(game.Game!.IsPaused);
            Assert.Equal(countdown, game.Texts.FirstOrDefault(text => text.Contains(':')));
            game.Tap(tap);
        }

        game.RunUntilRoute(root);
        Assert.Equal((false, 1), (game.Game!.IsPaused, Clock.TimeScale));
    }

    [Fact]
    public void Escape_on_the_way_home_from_the_tutorial_stops_nothing()
    {
        using var game = Playthrough.InLevel(1);
        foreach (var tap in (string[])["Pause", "Home", "Leave"])
            game.Tap(tap);

        for (var frame = 0; frame < 20; frame++)
            game.PressKey(Key.Escape);
        game.Run(1);

        Assert.Equal(("Home", 1), (game.Scene, Clock.TimeScale));
    }

    [Fact]
    public void Leaving_warns_of_the_hat_and_then_of_the_stars_and_loses_the_hat()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddWizardHatLevel() });
        game.EarnStars();
        game.Tap("Pause");
        game.Tap("Home");
        game.RunUntil(() => game.CanTap("Leave"));
        Assert.Contains("You will lose your wizard hat!", game.Texts);
        game.Tap("Leave");
        game.Run(0.7);
        game.AssertWarnsOfStars();
        game.Tap("Leave");
        game.RunUntilScene("Home");
        Assert.Equal(0, game.Saved().WizardHatLevel);
    }

    [Fact]
    public void With_nothing_to_lose_a_restart_is_not_questioned()
    {
        using var game = Playthrough.InLevel(5);
        PowerManager.Instance.AddUnlimitedDuration(600);
        game.Tap("Pause");
        game.Tap("Restart");
        game.RunUntilRoute("/Pause/SelectBoosters", seconds: 1);
    }

    [Fact]
    public void A_confirmed_restart_gives_the_play_up_and_starts_the_level_again_with_a_fresh_clock()
    {
        using var game = Playthrough.InLevel(5);
        game.Run(3);
        game.Tap("Pause");
        game.Tap("Restart");
        game.RunUntilRoute("/RestartConfirm");
        game.Tap("Restart");
        Assert.True(game.Game!.IsGivenUp);
        game.Tap("Play");
        game.RunUntil(() => game.Game is { IsStarted: true, IsGivenUp: false });
        Assert.Equal(("/MainGame", 5, false), (game.Route, game.Game!.Level.Identifier, game.Game.IsPaused));
        Assert.Equal(MainGameView.FormatTime(game.SecondsLeft()), game.Texts.Single(text => text.Contains(':')));
    }

    [Fact]
    public void Behind_the_level_start_screen_the_clock_stands_also_after_a_booster_is_bought()
    {
        using var game = Playthrough.InLevel(26);
        PowerManager.Instance.AddUnlimitedDuration(600);

        foreach (var tap in (string[])["Pause", "Restart", "Stopwatch", "BuyForGold"])
            game.Tap(tap);
        var seconds = game.SecondsLeft();
        game.Run(3);

        Assert.Equal(("/Pause/SelectBoosters", seconds, 1), (game.Route, game.SecondsLeft(), game.Shown.Stopwatch.Count.Value));
        game.AssertGold(70);
        game.Tap("Close");
        game.RunUntilScene("Home");
    }
}
