using Vantrel.Game.Ads;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class InterstitialTests
{
    private const int Level = 8;

    [Theory]
    [InlineData("/MainGame", "Pause", "Continue")]
    [InlineData("/MainGame", "Pause", "Home", "Stay")]
    [InlineData("/Home", "Pause", "Home", "Leave")]
    [InlineData("/Pause/SelectBoosters", "Pause", "Restart", "RestartConfirm/Panel/Restart")]
    public void The_clock_stands_during_the_ad_and_the_dialog_leads_on_after_it(string route, params string[] taps)
    {
        using var game = WithAnAdDue();
        foreach (var tap in taps)
            game.Tap(tap);
        var seconds = game.SecondsLeft();

        game.RunUntil(() => game.CanTap("CloseAd"));
        game.Run(3);
        Assert.Equal(seconds, game.SecondsLeft());
        game.Tap("CloseAd");

        game.RunUntilRoute(route);
        game.Run(1);
        Assert.Equal((route, 1), (game.Route, Clock.TimeScale));
        Assert.Equal(route == "/MainGame", game.Game is { IsPaused: false });
    }

    [Fact]
    public void A_refused_revive_leads_through_the_ad_to_a_retry_that_runs()
    {
        using var game = WithAnAdDue();
        game.RunOutOfTime();

        foreach (var tap in (string[])["Close", "Close", "CloseAd", "Try again"])
            game.Tap(tap);
        game.RunUntil(() => game.Game is { IsStarted: true, IsFailed: false });
        var seconds = game.SecondsLeft();
        game.Run(2);

        Assert.Equal("/MainGame", game.Route);
        Assert.True(game.SecondsLeft() < seconds);
    }

    [Fact]
    public void Right_after_an_ad_the_next_dialog_brings_no_other()
    {
        using var game = WithAnAdDue();
        foreach (var tap in (string[])["Pause", "Continue", "CloseAd", "Pause", "Continue"])
            game.Tap(tap);
        game.Run(3);

        Assert.False(game.CanTap("CloseAd") || game.Game!.IsPaused);
    }

    private static Playthrough WithAnAdDue()
    {
        var game = Playthrough.InLevel(Level);
        game.Host.Time.Advance(TimeSpan.FromSeconds(Advertiser.Instance.GetInterstitialCdTime()));
        game.Run(2);
        return game;
    }
}
