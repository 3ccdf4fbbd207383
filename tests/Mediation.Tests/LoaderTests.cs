using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Records;
using static Vantrel.Mediation.Loaders.RewardLoader.TriggerResult;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>Retries, the cache, and the one result of every trigger.</summary>
public sealed class LoaderTests : IDisposable
{
    private readonly AdBench _bench = With(ConcurrentMode.CsMaxV7, [Source(Platform.Applovin, "max", 5, 5)]);
    private readonly RewardLoader _loader = new(Placement, autoLoad: true);
    private readonly List<RewardLoader.TriggerResult> _results = [];

    private ICancelToken Trigger() => _loader.TriggerWithProgress("scene", 5, null, _results.Add);

    private void Fill()
    {
        _loader.Load("loading");
        _bench.Game.RunUntil(_loader.IsReady);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWatchedAdRewardsOnceWhileTheGameStandsStillEvenIfThePlayerSwitchesWindows(bool answersFromPool)
    {
        _bench.Plugin.AnswersFromPool = answersFromPool;
        Fill();
        var token = Trigger();
        _bench.Game.Run(1);
        var gameTime = Clock.Time;
        token.Cancel();
        App.ReportFocus(false);
        App.ReportFocus(true);
        _bench.Game.Run(20);
        Assert.Equal((gameTime, 0), (Clock.Time, _results.Count));

        _bench.Game.Tap("Continue");
        _bench.Game.Run(3);
        Assert.Equal([ShowAndRewarded], _results);
        Assert.True(App.HasFocus && !Clock.IsSuspended && _loader.IsReady());
    }

    [Fact]
    public void EscapeWorksAfterHalfASecondAndClosingEarlyGivesNothing()
    {
        Fill();
        Trigger();
        _bench.Game.Run(0.3);
        _bench.Game.PressKey(Key.Escape);
        Assert.Empty(_results);
        _bench.Game.Run(4.5);
        Assert.Contains("Reward in 1", _bench.Game.Texts);
        _bench.Game.PressKey(Key.Escape);
        _bench.Game.Run(3);
        Assert.Equal([ShowNotRewarded], _results);
    }

    [Theory]
    [InlineData(false, ShowAndRewarded)]
    [InlineData(true, ShowNotRewarded)]
    public void WithoutACloseReportTheReturnOfTheFocusGivesTheResult(bool withholdsReward, RewardLoader.TriggerResult result)
    {
        Fill();
        _bench.Plugin.Script = new HouseScript { NeverReportsClose = true, WithholdsReward = withholdsReward };
        Trigger();
        _bench.Game.Tap("Continue");
        _bench.Game.Run(1.4);
        Assert.Empty(_results);
        _bench.Game.Run(0.2);
        Assert.Equal([result], _results);
    }

    [Fact]
    public void AWindowThatGetsItsFocusJustAsTheAdOpensIsNotTakenForItsClose()
    {
        Fill();
        App.ReportFocus(false);
        Trigger();
        App.ReportFocus(true);
        _bench.Game.Tap("Continue");
        Assert.Equal([ShowAndRewarded], _results);
    }

    [Fact]
    public void AFailedShowIsReportedAndTheCacheFillsAgain()
    {
        Fill();
        _bench.Plugin.Script = HouseScript.ShowFails;
        Trigger();
        _bench.Game.Run(1);
        Assert.Equal([ShowFailure], _results);
        Assert.Equal("6_Show failed", Assert.Single(Events("reward_ad_display_faile"))["error_massage"].Text);
        Assert.True(_loader.IsReady());
    }

    [Fact]
    public void AnAdThatArrivesDuringTheWaitIsShownAtTheNextLook()
    {
        _bench.Plugin.Script = new HouseScript { Delay = 2.5f };
        Trigger();
        _bench.Game.Run(2.9);
        Assert.Empty(_bench.Calls("Client_Show"));
        _bench.Game.Run(0.3);
        Assert.Single(_bench.Calls("Client_Show"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void AWaitWithoutAnAdEndsOnceEvenWhenItIsCancelledFromItsOwnResult(double cancelAfter)
    {
        _bench.Plugin.Script = HouseScript.NoFill;
        var start = Clock.RealTime;
        var end = 0.0;
        ICancelToken token = null!;
        token = _loader.TriggerWithProgress("scene", 5, null, result =>
        {
            _results.Add(result);
            end = Clock.RealTime;
            token.Cancel();
        });
        _bench.Game.Run(cancelAfter);
        token.Cancel();
        _bench.Plugin.Script = HouseScript.Normal;
        _bench.Game.Run(20);

        Assert.Equal([ShowFailure], _results);
        Assert.Equal(Math.Min(cancelAfter, 5), end - start, 0.05);
        Assert.Empty(_bench.Calls("Client_Show"));
        Assert.True(_loader.IsReady());
    }

    [Theory]
    [InlineData(ADStyle.Reward, new[] { 2, 4, 8, 16, 32, 32, 32 })]
    [InlineData(ADStyle.Banner, new[] { 2, 4, 8, 16, 32, 64, 64 })]
    public void FailedLoadsAreRetriedWithGrowingPausesWhileMinimised(ADStyle style, int[] pauses)
    {
        _bench.Plugin.Script = HouseScript.NoFill;
        App.ReportMinimised(true);
        if (style == ADStyle.Banner)
            new BannerLoader(Placement, ADPosition.Bottom).Load("loading");
        else
            _loader.Load("loading");
        _bench.Game.Run(pauses.Sum() + 5);
        var times = _bench.Calls("Client_Load").Select(call => call.Time).ToArray();
        Assert.Equal(pauses, times.Skip(1).Zip(times, (later, earlier) => (int)(later - earlier)));
    }

    [Fact]
    public void AnAdExpiresAfterHalfAnHourAndIsDestroyed()
    {
        var ad = _bench.Load().GetResult()!;
        var cache = AdCacheHolder.GetInstance(ADStyle.Interstitial);
        _bench.Game.Host.Time.UtcNow += TimeSpan.FromSeconds(1799);
        _bench.Game.Run(0.9);
        Assert.Equal("1_0", cache.GetCacheInfo());
        _bench.Game.Run(0.2);
        Assert.Null(cache.TryGetAd());
        Assert.False(ad.IsReady());
    }

    [Fact]
    public void NoInterstitialGreetsAPlayerWhoHasJustRestoredTheWindow()
    {
        var loader = new InterstitialLoader(Placement, autoLoad: false);
        var results = new List<InterstitialLoader.TriggerResult>();
        _bench.Load();
        App.ReportMinimised(true);
        App.ReportMinimised(false);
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
        _bench.Game.Run(1);
        Assert.Equal(["interstitial_ad_closed", "interstitial_ad_paid"], EventNames("interstitial_ad_").TakeLast(2));
    }

    [Fact]
    public void AFormatHasOnlyOneLoaderThatLoadsByItself() =>
        Assert.Throws<ArgumentException>(() => new RewardLoader("other", autoLoad: true));

    public void Dispose() => _bench.Dispose();
}
