/*
 * Drives the loaders for rewarded ads, interstitials and banners against a plugin whose behaviour
 * is set by a script. The shared fixture has one source that fills at 5 and one reward loader that
 * loads by itself. Fill puts an ad in reach, Trigger asks to show it, and results gather in
 * _results, so comparing the whole list also proves that no second result came. Time passes only
 * when the test runs frames or moves the clock, which lets the tests look just before and just
 * after a limit.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Records;
using static Vantrel.Mediation.Loaders.RewardLoader.TriggerResult;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>Retries, the cache, and the one result of every trigger.</summary>
public sealed class LoaderTests : IDisposable
{
    /// <summary>
    /// Has to stay the first field: initializers run in order, and the loader below is built on a
    /// mediation that has already started.
    /// </summary>
    private readonly AdBench _bench = With(ConcurrentMode.CsMaxV7, [Source(Platform.Applovin, "max", 5, 5)]);
    private readonly RewardLoader _loader = new(Placement, autoLoad: true);
    private readonly List<RewardLoader.TriggerResult> _results = [];

    /// <summary>
    /// The 5 is the longest wait for an ad in seconds. Results are collected and never replaced, so
    /// repeats show up.
    /// </summary>
    private ICancelToken Trigger() => _loader.TriggerWithProgress("scene", 5, null, _results.Add);

    private void Fill()
    {
        // Needs a script that fills. Under NoFill the loader would not become ready.
        _loader.Load("loading");
        _bench.Game.RunUntil(_loader.IsReady);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_watched_ad_rewards_once_while_the_game_stands_still_even_if_the_player_switches_windows(bool answersFromPool)
    {
        _bench.Plugin.AnswersFromPool = answersFromPool;
        Fill();
        var token = Trigger();
        _bench.Game.Run(1);
        var gameTime = Clock.Time;
        // Once the ad is on show, cancelling comes too late, and a window that loses and regains
        // its focus must not count as a close. The 20 s that follow bring no result and do not
        // move the game time.
        token.Cancel();
        App.ReportFocus(false);
        App.ReportFocus(true);
        _bench.Game.Run(20);
        Assert.Equal((gameTime, 0), (Clock.Time, _results.Count));

        _bench.Game.Tap("Continue");
        _bench.Game.Run(3);
        Assert.Equal([ShowAndRewarded], _results);
        // Ready again without a call to Load: the loader has replaced the watched ad by itself.
        Assert.True(App.HasFocus && !Clock.IsSuspended && _loader.IsReady());
    }

    [Fact]
    public void Each_ad_shows_one_picture_however_many_were_seen()
    {
        var pictures = new int[12];
        for (var ad = 0; ad < pictures.Length; ad++)
        {
            Fill();
            Trigger();
            _bench.Game.RunUntil(() => _bench.Game.CanTap("CloseAd"));
            // Counted while the page is still open. More than one active slide would mean that
            // pictures of earlier ads stay visible.
            pictures[ad] = Scenes.First<HouseAdPage>()!.Slides.Count(slide => slide.ActiveInHierarchy);
            _bench.Game.Tap("CloseAd");
        }

        Assert.Equal(Enumerable.Repeat(1, pictures.Length), pictures);
    }

    [Fact]
    public void Escape_works_after_half_a_second_and_closing_early_gives_nothing()
    {
        Fill();
        Trigger();
        // At 0.3 s Escape is still ignored. About 4.8 s in, the countdown shows its last second,
        // so the second Escape closes the ad just before the reward is earned.
        _bench.Game.Run(0.3);
        _bench.Game.PressKey(Key.Escape);
        Assert.Empty(_results);
        _bench.Game.Run(4.5);
        Assert.Contains("Reward in 1 s", _bench.Game.Texts);
        _bench.Game.PressKey(Key.Escape);
        _bench.Game.Run(3);
        Assert.Equal([ShowNotRewarded], _results);
    }

    [Theory]
    [InlineData(false, ShowAndRewarded)]
    [InlineData(true, ShowNotRewarded)]
    public void Without_a_close_report_the_return_of_the_focus_gives_the_result(bool withholdsReward, RewardLoader.TriggerResult result)
    {
        Fill();
        // Set after Fill, so the load runs normally and only the show follows this script.
        _bench.Plugin.Script = new HouseScript { NeverReportsClose = true, WithholdsReward = withholdsReward };
        Trigger();
        _bench.Game.Tap("Continue");
        // No result at 1.4 s but one by 1.6 s: the loader first leaves time for a proper close
        // report, then settles by whether a reward came.
        _bench.Game.Run(1.4);
        Assert.Empty(_results);
        _bench.Game.Run(0.2);
        Assert.Equal([result], _results);
    }

    [Fact]
    public void A_window_that_gets_its_focus_just_as_the_ad_opens_is_not_taken_for_its_close()
    {
        Fill();
        App.ReportFocus(false);
        Trigger();
        // This focus belongs to the opening window. Taken for a close, it would give
        // ShowNotRewarded before the ad was watched.
        App.ReportFocus(true);
        _bench.Game.Tap("Continue");
        Assert.Equal([ShowAndRewarded], _results);
    }

    [Theory]
    [InlineData(false, "6_Show failed")]
    [InlineData(true, "-1_max cannot be shown.")]
    public void A_failed_show_is_reported_and_the_cache_fills_again(bool throws, string reason)
    {
        Fill();
        // Just one of the two is set. A failure reported by the plugin keeps its own code, as in
        // 6_Show failed, while an exception is reported with -1 and its message.
        _bench.Plugin.Script = new HouseScript { FailsToShow = !throws, ThrowsWhenShown = throws };
        _bench.Game.ExpectError("max cannot be shown.");
        Trigger();
        _bench.Game.Run(1);
        Assert.Equal([ShowFailure], _results);
        Assert.Equal(reason, Assert.Single(Events("reward_ad_display_faile"))["error_massage"].Text);
        Assert.True(_loader.IsReady());
    }

    [Fact]
    public void An_ad_that_arrives_during_the_wait_is_shown_at_the_next_look()
    {
        _bench.Plugin.Script = new HouseScript { Delay = 2.5f };
        // Nothing has been loaded before, so the trigger itself starts the load. The ad arrives
        // after 2.5 s, is not yet shown at 2.9 s and is by 3.2 s, which fits a look once a second.
        Trigger();
        _bench.Game.Run(2.9);
        Assert.Empty(_bench.Calls("Client_Show"));
        _bench.Game.Run(0.3);
        Assert.Single(_bench.Calls("Client_Show"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void A_wait_without_an_ad_ends_once_even_when_it_is_cancelled_from_its_own_result(double cancelAfter)
    {
        _bench.Plugin.Script = HouseScript.NoFill;
        var start = Clock.RealTime;
        var end = 0.0;
        // The callback uses the token, so the variable must exist before the call that returns it.
        // The callback may not run inside that call, or the token would still be null.
        ICancelToken token = null!;
        token = _loader.TriggerWithProgress("scene", 5, null, result =>
        {
            _results.Add(result);
            end = Clock.RealTime;
            // Cancels from within the result, when the trigger is already over. Neither this nor
            // the later Cancel may add a second result.
            token.Cancel();
        });
        _bench.Game.Run(cancelAfter);
        token.Cancel();
        // Ads fill again from here. The loader gets one, but the ended trigger must not show it.
        _bench.Plugin.Script = HouseScript.Normal;
        _bench.Game.Run(20);

        Assert.Equal([ShowFailure], _results);
        // Cancelling at 1 s ends the wait at 1 s. With 6 s the limit of 5 s comes first.
        Assert.Equal(Math.Min(cancelAfter, 5), end - start, 0.05);
        Assert.Empty(_bench.Calls("Client_Show"));
        Assert.True(_loader.IsReady());
    }

    [Theory]
    [InlineData(ADStyle.Reward, new[] { 2, 4, 8, 16, 32, 32, 32 })]
    [InlineData(ADStyle.Banner, new[] { 2, 4, 8, 16, 32, 64, 64 })]
    public void Failed_loads_are_retried_with_growing_pauses_while_minimised(ADStyle style, int[] pauses)
    {
        _bench.Plugin.Script = HouseScript.NoFill;
        App.ReportMinimised(true);
        if (style == ADStyle.Banner)
            new BannerLoader(Placement, ADPosition.Bottom).Load("loading");
        else
            _loader.Load("loading");
        // The pauses add up to 126 s for the reward and 190 s for the banner. The 5 s on top cover
        // the loads themselves and are too short for another retry.
        _bench.Game.Run(pauses.Sum() + 5);
        var times = _bench.Calls("Client_Load").Select(call => call.Time).ToArray();
        // Pairs each call with the one before, so seven pauses need eight calls. The cast drops
        // the fraction of a second that the failed load took.
        Assert.Equal(pauses, times.Skip(1).Zip(times, (later, earlier) => (int)(later - earlier)));
    }

    [Fact]
    public void An_ad_expires_after_half_an_hour_and_is_destroyed()
    {
        var ad = _bench.Load().GetResult()!;
        var cache = AdCacheHolder.GetInstance(ADStyle.Interstitial);
        // Moves the clock without running frames. With 0.9 s more the ad is 1799.9 s old and still
        // held; 0.2 s later it has passed 1800 s.
        _bench.Game.Host.Time.UtcNow += TimeSpan.FromSeconds(1799);
        _bench.Game.Run(0.9);
        Assert.Equal("1_0", cache.GetCacheInfo());
        _bench.Game.Run(0.2);
        Assert.Null(cache.TryGetAd());
        Assert.False(ad.IsReady());
    }

    [Fact]
    public void No_interstitial_greets_a_player_who_has_just_restored_the_window()
    {
        var loader = new InterstitialLoader(Placement, autoLoad: false);
        var results = new List<InterstitialLoader.TriggerResult>();
        _bench.Load();
        App.ReportMinimised(true);
        App.ReportMinimised(false);
        // Four seconds after the window came back the trigger is refused, and 2.5 s later it
        // succeeds. The refused ad stays in the cache for the second trigger, so only one is
        // destroyed in the end.
        _bench.Game.Run(4);
        loader.Trigger("scene", results.Add);
        _bench.Game.Run(2.5);
        loader.Trigger("scene", results.Add);
        _bench.Game.Tap("CloseAd");
        Assert.Equal([InterstitialLoader.TriggerResult.Failure, InterstitialLoader.TriggerResult.Success], results);
        Assert.Single(_bench.Calls("Client_Destroy"));
    }

    [Fact]
    public void A_payment_that_the_network_reports_after_the_close_still_counts()
    {
        _bench.Plugin.Script = new HouseScript { PaysAfterClose = true };
        _bench.Load();
        new InterstitialLoader(Placement, autoLoad: false).Trigger("scene", null);
        _bench.Game.Tap("CloseAd");
        // Leaves time for the late payment, which must then stand after the close in the file.
        _bench.Game.Run(1);
        Assert.Equal(["interstitial_ad_closed", "interstitial_ad_paid"], EventNames("interstitial_ad_").TakeLast(2));
    }

    /// <summary>
    /// The fixture's _loader already loads rewarded ads by itself, so a second one throws even for
    /// another placement.
    /// </summary>
    [Fact]
    public void A_format_has_only_one_loader_that_loads_by_itself() =>
        Assert.Throws<ArgumentException>(() => new RewardLoader("other", autoLoad: true));

    public void Dispose() => _bench.Dispose();
}
