/*
 * Runs the shipped configuration through Advertiser, the game's own entry to the ads, and checks
 * which units are asked for, what is cached and what is reported. The bench gets no configuration
 * from the test, so the built-in one applies. The constructor starts Advertiser once the bench is
 * up, and the tests then let seconds of play pass before they look at plugin calls, analytics
 * events, preferences and the database. Expected unit names and numbers follow from the shipped
 * file and change with it.
 */
using Vantrel.Foundation.Logging;
using Vantrel.Game.Ads;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Tiers;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>The shipped configuration, loaded as the game loads it.</summary>
public sealed class BuiltInConfigurationTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so the host and the plugin are up when
    /// Advertiser starts.
    /// </summary>
    private readonly AdBench _bench = new();

    public BuiltInConfigurationTests() => Advertiser.Instance.Run();

    private static AdCacheHolder Interstitials => AdCacheHolder.GetInstance(ADStyle.Interstitial);
    private static AdCacheHolder Rewarded => AdCacheHolder.GetInstance(ADStyle.Reward);

    [Fact]
    public void Every_format_has_an_ad_within_a_second_and_loading_then_comes_to_rest()
    {
        Advertiser.Instance.ShowBanner("level");
        _bench.Game.RunUntil(
            () => Interstitials.CachedCount() > 0 && Rewarded.CachedCount() > 0 && _bench.Game.Texts.Contains("Thanks for playing!"),
            1);
        // Gives loads that are still under way time to end. After that, 70 s more must not add a
        // single request to the list.
        _bench.Game.Run(4.5);
        var asked = _bench.Asked();
        _bench.Game.Run(70);

        Assert.Equal(asked, _bench.Asked());
        Assert.Equal(("1_2", "2_8"), (Rewarded.GetCacheInfo(), Interstitials.GetCacheInfo()));
        // The key is made from the names of all six tier units, inter-tier-1 to inter-tier-6, so a
        // different set of units would be remembered under another key.
        Assert.Equal(2, AdPrefs.GetCsLevel(CsConfProvider.GetLevelKey(Enumerable.Range(1, 6).Select(tier => $"inter-tier-{tier}"))));
        using var db = new SQLite.SQLiteConnection(Files.PathOf("lib_ad_mediation_v2.db"));
        // One count for each style, in the order of the style values. A style without fills would
        // be missing from the list and not show as 0.
        Assert.Equal([3, 10, 3], db.QueryScalars<int>("SELECT COUNT(*) FROM AdFillRecord GROUP BY style ORDER BY style"));
        Assert.Equal("true", Assert.Single(Events("lib_ad_config_result"))["isSuccess"].Text);
        Assert.Equal(Assets.Text(MediationResources.DefaultController), File.ReadAllText(Corvane.CacheFilePath));
    }

    [Fact]
    public void Each_placement_runs_its_strategy()
    {
        var trace = new List<string>();
        LogHandler.Instance.LogMessageReceived += (_, _, line) => trace.Add(line);
        // Comes after the subscription and before the first banner load, so that the lines of that
        // load end up in the trace.
        CommandBridge.Execute(CommandBridge.ShowLog);
        Advertiser.Instance.ShowBanner("level");
        _bench.Game.Run(6);

        Assert.All(Events("interstitial_ad_fill"), fill => Assert.Equal("inter-bid", fill["unit_id"].Text));
        Assert.Equal(
            ["win_before_waiting", "win_before_waiting"],
            Events("adslog_bidding_ad_request").Select(log => log["request_opportunity"].Text));
        Assert.Equal(
            ["aps_unit_id=inter-aps", "aps_unit_id=inter-aps", "jC7Fp=7.2"],
            _bench.Calls("Client_SetExtraParameter", "inter-max").Select(call => call.Detail));
        // Without a remembered tier the reward units are asked for from the highest number down,
        // and all four are reached.
        Assert.Equal("reward-max-4 reward-max-3 reward-max-2 reward-max-1", _bench.Asked("reward"));
        // The banner unit that lost is cancelled, and the cancellation arrives as a failed load
        // with code 40000. A pattern is used because the 32 hex digits of the Id are not known
        // beforehand.
        Assert.Matches(
            @"In: ==> onAdFailedToLoad # \{ Id=[0-9A-F]{32}, PlacementId=27267, Format=Banner, LoadMethod=CsMax, Step=5, Platform=Admob, "
            + @"SdkAppId=house, SdkUnitId=banner-tier-2, ReqSdkUnitId=banner-tier-2, Value=1.5, Error=\[40000:<ByCancelRequested>\]\. \}",
            string.Join('\n', trace));
        Assert.Equal("banner-max-2", Assert.Single(_bench.Calls("Client_Show")).UnitId);
        // The scene is that of the load, not the "level" passed to ShowBanner.
        Assert.Equal("loading", Assert.Single(Events("banner_ad_show"))["impression_scene"].Text);
    }

    [Fact]
    public void A_watched_rewarded_ad_is_reported_paid_once_and_replaced_from_the_remembered_tier()
    {
        var paid = new List<AdRevenuePaidInfo>();
        Corvane.OnAdRevenuePaidEvent += paid.Add;
        _bench.Game.Run(6);
        // The task is kept and not awaited, since only the frames run below can complete it. Ended
        // then reads the result and fails if it is still open.
        var result = Advertiser.Instance.RewardCheckAsync("level_revive");
        _bench.Game.Tap("Continue");
        _bench.Game.Run(3);

        Assert.Equal(Advertiser.RewardResult.Complete, result.Ended());
        // Single also fails if the payment was raised twice.
        Assert.Equal(
            ("reward-max-2", 18_000, "level_revive"),
            paid.Select(info => (info.UnitId, info.AdValue.Value, info.PlacementName)).Single());
        // The second request stands before over: the replacement is already being loaded while the
        // watched ad is still open.
        Assert.Equal(
            ["request", "fill", "trigger", "show", "impression", "paid", "request", "over", "fill"],
            EventNames("reward_ad_").Select(name => name["reward_ad_".Length..]));
        Assert.Equal(("1_2", "True"), (Events("reward_ad_trigger")[0]["cache"].Text, Events("reward_ad_over")[0]["rewarded"].Text));
        // The last three requests belong to the replacement. It begins with unit 2, the one that
        // was just paid, and not with unit 4 as the first load did, then goes on to 1 and 3.
        Assert.Equal(
            ["reward-max-2 1_0", "reward-max-1 1_1", "reward-max-3 3_2"],
            Events("adslog_request").TakeLast(3).Select(log => $"{log["sdk_unit_id"].Text} {log["request_type"].Text}"));
        Assert.Equal("1_2", Rewarded.GetCacheInfo());
    }

    [Fact]
    public void The_banner_catches_only_its_own_strip_and_its_click_opens_a_page_that_can_be_closed_at_once()
    {
        Advertiser.Instance.ShowBanner("level");
        _bench.Game.Run(2);
        var strip = Scenes.First<HouseBanner>()!.Strip.Rect.OnScreen();
        Assert.Equal((new Vector2(30, 0), new Vector2(510, 75)), (Vector2.Round(strip.Min), Vector2.Round(strip.Max)));
        // The point lies in the middle of the strip's width, (30 + 510) / 2 = 270, and 5 above its
        // upper edge at 75, so a hit would mean that the banner takes taps meant for the game.
        Assert.Null(Canvases.Hit(new Vector2(270, 80)));

        _bench.Game.Tap("Strip");
        Assert.True(Clock.IsSuspended);
        _bench.Game.Tap("CloseAd", seconds: 0.05);
        // The banner has a text of its own. It must be gone before the empty list can prove that
        // the page has closed.
        Advertiser.Instance.HideBanner();

        Assert.False(Clock.IsSuspended);
        Assert.Single(Events("banner_ad_click"));
        Assert.Empty(_bench.Game.Texts);
    }

    public void Dispose() => _bench.Dispose();
}
