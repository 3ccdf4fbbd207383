/*
 * Plays the pacing of the game's ads in simulated time, against a bench whose ad plugin follows a
 * script. Start builds a small scene, pushes its route, hands over the player's level and starts
 * the cooldown; a test then lets time run and asks Ads for an ad. A flow that is already complete
 * when it is returned counts as a refusal, while an open one ends once its ad is closed or fails
 * to show. The experiment test has to choose its group before it calls Start.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Playtest;

namespace Vantrel.Mediation.Tests;

/// <summary>When the game shows interstitials, and that its flow always goes on.</summary>
public sealed class PacingTests : IDisposable
{
    private const string Experiment = "dynamicAdsCD_exp_12";

    private readonly AdBench _bench = new();
    /// <summary>
    /// Start hands over this object, not its number, so a test can change the level later and the
    /// next check sees it.
    /// </summary>
    private readonly Value<int> _level = new(7);

    private static Advertiser Ads => Advertiser.Instance;

    private Playthrough Game => _bench.Game;

    private void Start(string scene = "MainGame")
    {
        RouteRecord[] Routes() => [new("/Root", "Test/Root"), "/AdLoading"];
        // The router comes into being while the scene loads, so both registrations must precede
        // LoadNow, and Push must follow it.
        Scenes.Register("Test/" + scene, root => Router.Current = new OGUIRouter(root.Add(new Canvas()), Routes()));
        Assets.RegisterTemplate("Test/Root", root => root.Add(new Vantrel.Game.Core.Routing.View()));
        Scenes.LoadNow("Test/" + scene);
        Router.Current.Push("/Root");
        Ads.SetPlayerMainLevel(_level).Run();
        Ads.InitInterstitialCDTimer();
    }

    /// <summary>
    /// This asks for a real interstitial: where the answer is no refusal, a flow has been started
    /// and stays open.
    /// </summary>
    private static bool IsRefused() => Ads.InterstitialCheckAsync("home_back").IsCompleted;

    [Theory]
    [InlineData("MainGame", true)]
    [InlineData("Home", false)]
    public void An_interstitial_follows_a_second_of_overlay_and_the_banner_returns_only_to_the_level(string scene, bool bannerAfterwards)
    {
        Start(scene);
        Game.Run(75.1);
        var flow = Ads.InterstitialCheckAsync("home_back");
        Game.Run(0.95);
        Assert.Equal(["Loading ad..."], Game.Texts);
        Game.Run(2);
        Assert.DoesNotContain("Loading ad...", Game.Texts);
        Assert.False(Game.CanTap("CloseAd") || Game.CanTap("Strip") || flow.IsCompleted);
        // The close button is still missing 2.95 seconds after the request, so this tap has to
        // wait for it, for 0.2 seconds at most.
        Game.Tap("CloseAd", seconds: 0.2);

        Assert.True(flow.IsCompleted && IsRefused());
        Assert.Equal(bannerAfterwards, Game.CanTap("Strip"));
    }

    [Fact]
    public void An_interstitial_that_opens_while_the_player_looks_away_is_recorded_after_an_earlier_exit()
    {
        // A show counted without a success stands for the earlier exit, which is the "a" expected
        // below.
        Exp12Tool.Instance.AddInterstitialShowCount();
        Start();
        Game.Run(75.1);
        var flow = Ads.InterstitialCheckAsync("home_back");
        App.ReportFocus(false);
        Game.Run(2);
        App.ReportFocus(true);
        Game.Tap("CloseAd");
        Assert.True(flow.IsCompleted);
        Assert.Equal(["a", "b"], Exp12Tool.Instance.Storage.GetTextArray("Key_Interstitial_State", []));
    }

    [Fact]
    public void No_interstitial_comes_within_the_cooldown_before_level_seven_or_after_ads_were_removed()
    {
        Start();
        Game.Run(74);
        Assert.True(IsRefused());
        Game.Run(2);
        // After 76 seconds the cooldown of 75 is over, so the level alone can cause this refusal.
        _level.Value = 6;
        Assert.True(IsRefused());

        _level.Value = 7;
        AdvertiserRemover.RemoveAdsMarked();
        Ads.ShowBanner("level");
        Assert.True(IsRefused());
        Assert.Empty(Game.Texts);
        Assert.Equal(Advertiser.RewardResult.Complete, WatchRewarded());
    }

    private Advertiser.RewardResult WatchRewarded()
    {
        var result = Ads.RewardCheckAsync("level_revive");
        Game.Tap("Continue");
        return result.Ended();
    }

    /// <summary>
    /// Watched at 76 seconds, the ad finds the cooldown idle and starts one that still refuses 14
    /// seconds later. Watched at 10, it leaves the check free at 90.
    /// </summary>
    [Theory]
    [InlineData(10, false)]
    [InlineData(76, true)]
    public void A_rewarded_ad_starts_an_idle_cooldown_but_does_not_extend_a_running_one(double watchedAt, bool refused)
    {
        Start();
        Game.Run(watchedAt);
        WatchRewarded();
        Game.Run(90 - watchedAt);
        Assert.Equal(refused, IsRefused());
    }

    [Fact]
    public void Missing_and_failing_ads_let_the_flow_go_on_and_the_caches_recover()
    {
        _bench.Plugin.Script = HouseScript.NoFill;
        Start();
        Game.Run(76);
        Assert.True(IsRefused());
        var reward = Ads.RewardCheckAsync("level_revive");
        Game.Run(5.1);
        Assert.Equal(Advertiser.RewardResult.NotComplete, reward.Ended());

        _bench.Plugin.Script = HouseScript.ShowFails;
        Game.Run(35);
        var flow = Ads.InterstitialCheckAsync("home_back");
        Game.Run(1.1);
        Assert.True(flow.IsCompleted);
        Assert.DoesNotContain("Loading ad...", Game.Texts);
        // A show that failed must not start the cooldown, so the next interstitial may come at
        // once.
        Assert.False(IsRefused());
    }

    [Theory]
    [InlineData(0, 0, 30)]
    [InlineData(1, 9, 150)]
    [InlineData(3, 7, 75)]
    [InlineData(5, 19, 30)]
    public void In_the_experiment_the_cooldown_follows_the_exit_rate_of_the_last_twenty_shows(int left, int cameBack, int seconds)
    {
        // Exits are recorded first, so they are the first to drop out of the window. With 5 and
        // 19, the last twenty of 24 shows hold a single exit, which gives 30 seconds.
        for (var show = 0; show < left + cameBack; show++)
        {
            Exp12Tool.Instance.AddInterstitialShowCount();
            if (show >= left)
                Exp12Tool.Instance.AddInterstitialSuccessCount();
        }

        Game.Restart();
        var opening = ExperimentClient.Initialize();
        Game.RunUntil(() => opening.IsCompleted);
        ExperimentClient.SwitchExperimentIntoGroupForce(Experiment, ExperimentGroup.B, serialized: false);
        Start();
        Game.Run(seconds - 1);
        Assert.True(IsRefused());
        Game.Run(2);
        Assert.False(IsRefused());
    }

    public void Dispose() => _bench.Dispose();
}
