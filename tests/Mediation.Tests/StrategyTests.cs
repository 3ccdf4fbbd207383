/*
 * Checks how a controller mode turns a list of sources into requests and a winning ad. Most tests
 * build a bench from a mode and its sources, script how single units answer, load, and then read
 * the units asked, the plugin calls or the logged events. The ladder tests load several times on
 * one bench, because the stored level and the cached ads of one load shape the next. Times are
 * those of the game's clock, which the bench moves on while a load is running.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Tiers;
using Vantrel.Mediation.Runtime;
using static Vantrel.Mediation.Configuration.ConcurrentMode;
using static Vantrel.Mediation.Configuration.Platform;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>Which sources each controller mode asks, in which order, and which ad wins.</summary>
public sealed class StrategyTests
{
    /// <summary>
    /// A source is given with its configured price, the value of the ad it brings, or null for no
    /// fill, and optionally the seconds until it answers. The ladder runs from the dearest tier
    /// down, and its ads are worth 1 more than their tier's price.
    /// </summary>
    private static readonly PlatformMedium[] _maxLadder =
        [Source(Applovin, "m20", 20, 21), Source(Applovin, "m10", 10, 11), Source(Applovin, "m5", 5, 6), Source(Applovin, "m1", 1, 2)];

    // The mode, the sources, the units that are asked, and the winner or the error.
    private static readonly Dictionary<string, (ConcurrentMode, PlatformMedium[], string, string)> _cases = new()
    {
        ["serial goes down by price and stops at the first fill"] =
            (BiddingNonBidding, [Source(Admob, "c", 1, 1), Source(Admob, "a", 5, null), Source(Adx, "b", 3, 3)], "a b", "b"),
        ["a source without a price keeps its place"] =
            (CsMaxV6, [Source(Admob, "c", 1, null), Source(Admob, "free", 0, null), Source(Admob, "a", 5, null)],
                "a free c", "ByAllPlatformFailed"),
        ["a bid cuts off the serial sources below it"] =
            (BiddingNonBidding, [Source(Facebook, "bid", 1, 4), Source(Admob, "a", 5, null, 1), Source(Admob, "b", 3, 3)], "a bid", "bid"),
        ["a bid leaves the serial sources above it alone"] =
            (BiddingNonBidding, [Source(Facebook, "bid", 1, 2), Source(Admob, "a", 5, null, 1), Source(Admob, "b", 3, 3)], "a bid b", "b"),
        ["parallel waits for a slow better ad"] =
            (ConcurrentMode.Parallel, [Source(Adx, "slow", 1, 9, 3), Source(Admob, "quick", 5, 5)], "slow quick", "slow"),
        ["an ad of unknown value wins when it is listed first"] =
            (ConcurrentMode.Parallel, [Source(Admob, "free", 0, 0), Source(Adx, "paid", 5, 5)], "free paid", "free"),
        ["one try upward"] = (CsMax, _maxLadder, "m1 m5", "m5"),
        ["no try upward when the lowest tier is empty"] =
            (CsMax, [_maxLadder[0], Source(Applovin, "m1", 1, null)], "m1", "ByAllPlatformFailed"),
        ["one step up"] = (CsMaxV5, _maxLadder, "m1 m5", "m5"),
        ["climbing to the top"] = (CsMaxV7, _maxLadder, "m1 m5 m10 m20", "m20"),
        ["a climb skips tiers below the ad's value"] = (CsMaxV7, [.. _maxLadder[..3], Source(Applovin, "m1", 1, 12)], "m1 m20", "m20"),
        ["a network without the format"] = (BiddingNonBidding, [Source(Aps, "aps", 9, 9), Source(Admob, "a", 1, 1)], "a", "a"),
        ["an unknown network"] = (BiddingNonBidding, [Source((Platform)7, "x", 9, 9)], "", "ByEmptyAdConfig"),
    };

    /// <summary>
    /// The rows hold names alone and the test looks up the rest, so a new entry in the dictionary
    /// becomes a case without further changes.
    /// </summary>
    public static TheoryData<string> Cases => [.. _cases.Keys];

    /// <summary>
    /// Two cases show the cut by a bid. With a bid worth 4, the source at 5 is asked and fails, and
    /// the one at 3 is not asked any more. With a bid worth 2, the source at 3 can still do better,
    /// so it is asked and wins.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void A_mode_asks_its_sources_and_picks_its_winner(string name)
    {
        var (mode, sources, asked, outcome) = _cases[name];
        using var bench = With(mode, sources);
        var result = bench.Load();
        Assert.Equal((asked, outcome), (bench.Asked(), result.GetResult()?.AdParam.SdkUnitId ?? result.GetError()!.GetMessage()));
    }

    [Fact]
    public void A_running_serial_source_below_a_loaded_ad_is_cancelled_and_its_late_fill_ignored()
    {
        using var bench = With(BiddingNonBidding, [Source(Facebook, "bid", 1, 9), Source(Admob, "slow", 5, 5, 2)]);
        var start = Clock.RealTime;
        bench.Load();
        // The slow source needs 2 seconds, so a load that ends within half a second has not waited
        // for it.
        Assert.InRange(Clock.RealTime - start, 0.3, 0.5);
        // Three more seconds take the clock past the moment of the late fill, so the checks below
        // would notice if it were used.
        bench.Game.Run(3);

        Assert.Equal("40000_ByCancelRequested", Assert.Single(Events("adslog_error"))["err_msg"].Text);
        Assert.Equal("1_0", AdCacheHolder.GetInstance(ADStyle.Interstitial).GetCacheInfo());
        Assert.Equal("bid", Assert.Single(bench.Calls("Client_NotifyWinOrLoss")).UnitId);
    }

    /// <summary>
    /// The second source is asked only once the silent one has been given up, so the time between
    /// the two load calls is the timeout: 30 seconds for one network and 600 for the other.
    /// </summary>
    [Theory]
    [InlineData(Admob, 30)]
    [InlineData(Applovin, 600)]
    public void A_silent_source_times_out_on_real_time(Platform network, int seconds)
    {
        using var bench = With(BiddingNonBidding, [Source(network, "mute", 5, 5), Source(Adx, "next", 1, 1)]);
        bench.Plugin.UnitScripts["mute"] = new HouseScript { NeverAnswers = true };
        // Stopped game time shows that the timeout does not depend on it.
        Clock.TimeScale = 0;
        Assert.Equal("next", bench.Load(patience: seconds + 1).GetResult()?.AdParam.SdkUnitId);
        Assert.Equal(seconds, bench.Calls("Client_Load")[1].Time - bench.Calls("Client_Load")[0].Time, 0.05);
    }

    [Theory]
    [InlineData(29)]
    [InlineData(30)]
    public void A_token_times_out_on_either_kind_of_timer_unless_it_was_released(int minutes)
    {
        using var bench = new AdBench();
        using RequestToken kept = new(null), released = new(null);
        // CancelAfter counts in milliseconds, while the clock below is moved in seconds.
        kept.CancelAfter(minutes * 60_000);
        released.CancelAfter(minutes * 60_000);
        released.Dispose();

        // For 29 minutes the deadline is at 1740 seconds. The clock jumps to 1739; half a second
        // later the token must still be live, and at 1740.5 it must have timed out. The released
        // one must stay uncancelled although its time was set too.
        bench.Game.Host.Time.Advance(TimeSpan.FromSeconds(minutes * 60 - 1));
        bench.Game.Run(0.5);
        Assert.False(kept.IsCancellationRequested);
        bench.Game.Run(1);
        Assert.Equal((true, true, false), (kept.IsCancellationRequested, kept.IsTimeout, released.IsCancellationRequested));
    }

    [Fact]
    public void The_one_step_mode_starts_at_the_remembered_tier_once_a_climb_has_paid_off()
    {
        using var bench = With(CsMaxV5, _maxLadder);
        bench.Load();
        bench.Load();
        bench.Plugin.UnitScripts["m10"] = HouseScript.NoFill;
        bench.Load();
        bench.Game.Run(1);
        // The first load asks m1 and then m5, which is remembered. The second starts at m5 and
        // climbs to m10. The third starts at m10, gets nothing, and falls back to m1 and one step
        // up.
        Assert.Equal("m1 m5 m5 m10 m10 m1 m5", bench.Asked());
        Assert.Equal(["0_0", "0_1", "1_0", "1_1", "1_0", "2_0", "2_1"], Events("adslog_request").Select(log => log["request_type"].Text));
    }

    [Fact]
    public void The_ladder_moves_only_after_two_equal_votes_in_a_row()
    {
        using var bench = With(CsV10, Ladder(10));
        // Tiers are numbered from the dearest down, so a highest filling tier of 5 lets t5 to t9
        // fill. The list of asked units keeps growing, so a round returns just the part that its
        // own load has added.
        string Round(int highestFilling)
        {
            var before = bench.Asked().Length;
            for (var tier = 0; tier < 10; tier++)
                bench.Plugin.UnitScripts[$"t{tier}"] = new HouseScript { Fills = tier >= highestFilling };
            bench.Load();
            return bench.Asked()[before..].Trim();
        }

        // Two rounds with t5 as the best fill move the window to t4, t5 and t6. There 9 fills none
        // of the three and speaks for going down, while 0 fills all of them and speaks for going
        // up. The votes 9, 0, 9 therefore change nothing; the second 9 in a row moves the window
        // down, and two rounds of 0 bring it back.
        int[] fills = [5, 5, 9, 0, 9, 9, 0, 0, 0];
        Assert.Equal(
            ["t3 t5 t9", "t3 t5 t9", "t4 t5 t6", "t4 t5 t6", "t4 t5 t6", "t4 t5 t6", "t5 t6 t7", "t5 t6 t7", "t4 t5 t6"],
            fills.Select(Round).ToArray());
    }

    /// <summary>
    /// At level 3 the tiers t3, t4 and t5 are asked, and t5 stays empty. With t3 and t4 cached, the
    /// optimised mode asks t1 and t2 in their place and t5 again. At level 0 nothing dearer is
    /// left, so the same three are repeated. A stored level of 99 lies outside the ladder and gives
    /// the starting choice of t3, t5 and t9.
    /// </summary>
    [Theory]
    [InlineData(CsV10, 3, "t3 t4 t5 t3 t4 t5")]
    [InlineData(CsV11, 3, "t3 t4 t5 t1 t2 t5")]
    [InlineData(CsV11, 0, "t0 t1 t2 t0 t1 t2")]
    [InlineData(CsV11, 99, "t3 t5 t9 t3 t5 t9")]
    public void Only_the_optimised_ladder_skips_cached_tiers(ConcurrentMode mode, int storedLevel, string asked)
    {
        using var bench = With(mode, Ladder(10));
        // The key is made from the unit ids, so it has to be built from the same ladder as the
        // controller, or the load would not find this level.
        AdPrefs.UpdateCsLevel(CsConfProvider.GetLevelKey(Ladder(10).Select(tier => tier.SdkUnitId)), storedLevel);
        bench.Plugin.UnitScripts["t5"] = HouseScript.NoFill;
        bench.Load();
        bench.Load();
        Assert.Equal(asked, bench.Asked());
    }

    // At level 3 with tier 4 cached, tiers 2, 3 and 5 are asked: 2 and 3 speak for going up, and 3 alone for going down.
    [Theory]
    [InlineData(2, 2)]
    [InlineData(5, 4)]
    public void The_optimised_ladder_moves_by_the_tiers_that_it_still_asks(int filling, int newLevel)
    {
        using var bench = With(CsV11, Ladder(10));
        var key = CsConfProvider.GetLevelKey(Ladder(10).Select(tier => tier.SdkUnitId));
        AdPrefs.UpdateCsLevel(key, 3);
        // The first load puts tier 4 into the cache; the other two then give the same vote twice,
        // which it takes to move the level.
        foreach (var tier in (int[])[4, filling, filling])
        {
            bench.Plugin.Script = HouseScript.NoFill;
            bench.Plugin.UnitScripts.Clear();
            bench.Plugin.UnitScripts[$"t{tier}"] = HouseScript.Normal;
            // Ads of the later loads are not cached. Otherwise the third load would skip the tier
            // that filled in the second and ask other tiers.
            Corvane.LoadInterstitial("scene", Placement, tier == 4 ? AdCacheHolder.GetInstance(ADStyle.Interstitial).Put : null, null);
            bench.Game.Run(1);
        }

        Assert.Equal(("t3 t4 t5 t2 t3 t5 t2 t3 t5", newLevel), (bench.Asked(), AdPrefs.GetCsLevel(key)));
    }

    /// <summary>
    /// Ladder(10) runs from t0 at a price of 10 down to t9 at 1, and its ads are worth exactly
    /// their price.
    /// </summary>
    private static PlatformMedium[] Ladder(int tiers) =>
        [.. Enumerable.Range(0, tiers).Select(tier => Source(Admob, $"t{tier}", tiers - tier, tiers - tier))];

    /// <summary>
    /// The twin brings the same value of 5 as its Admob source, so the winner shows who is
    /// preferred in a tie. The switch is compared with its case: "ON" does not count.
    /// </summary>
    [Theory]
    [InlineData(CsV10, "on", Adx)]
    [InlineData(CsV10, "ON", Admob)]
    [InlineData(ConcurrentMode.Parallel, "on", Admob)]
    public void Adx_twins_win_ties_where_they_are_switched_on(ConcurrentMode mode, string adxSwitch, Platform winner)
    {
        using var bench = With(mode, [Source(Admob, "empty", 9, null), Source(Admob, "a", 5, 5)], adxSwitch);
        Assert.Equal(winner, bench.Load().GetResult()?.AdParam.Platform);
        // The twins belong to the load. If they were added to the controller itself, later loads
        // would find them among its sources.
        Assert.Equal(2, Corvane.PlainApi.FindControllerForPlacementId(Placement).Mediums.Count);
    }

    // A bid of 6 against one Admob source, which fills or fails after the given time.
    [Theory]
    [InlineData(5, true, 2, "True", 0.1, "win_before_waiting")]
    [InlineData(8, true, 2, "False", 2, null)]
    [InlineData(8, false, 2, "True", 2, "win_before_waiting")]
    [InlineData(8, true, 9, "True", 7, "after_waiting")]
    public void A_bid_fetches_its_creative_only_when_it_can_win(
        float rivalPrice, bool rivalFills, float rivalSeconds, string fetch, double toldAfter, string? reason)
    {
        // The bid of 6 beats a rival at 5 at once. A rival at 8 has to be waited for: if it fills
        // after 2 seconds the bid gets a no, if it fails a yes. When it needs 9 seconds, the wait
        // ends after 7 with a yes.
        var rival = Source(Admob, "rival", rivalPrice, rivalFills ? rivalPrice : null, rivalSeconds);
        using var bench = With(CsV10, [Source(Facebook, "low", 1, 2), Source(Facebook, "bid", 1, 6), rival]);
        var start = Clock.RealTime;
        bench.Load();
        bench.Game.Run(0.5);

        var told = bench.Calls("Client_NotifyLoadAdCreativeOrNot");
        Assert.Equal(["low False", $"bid {fetch}"], told.Select(call => $"{call.UnitId} {call.Detail}"));
        Assert.Equal(toldAfter, told[1].Time - start, 0.1);
        // A bid that was turned down logs no request for its creative, and the default event then
        // gives null.
        Assert.Equal(reason, Events("adslog_bidding_ad_request").SingleOrDefault()["request_opportunity"].Text);
    }

    /// <summary>
    /// The amount reported is not simply the bid: 1.5 gives 1375 and 3 gives 4250, while 0.5 stays
    /// at 500. Where a bid has no neighbour on one side, "highest" or "lowest" takes the place of
    /// the unit's name.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1375, "high", "low")]
    [InlineData(0.5f, 500, "low", "lowest")]
    [InlineData(3, 4250, "highest", "high")]
    public void A_bids_revenue_is_estimated_from_its_neighbours(float bid, long micros, string higher, string lower)
    {
        using var bench = With(CsV10, [Source(Admob, "high", 2, null), Source(Admob, "low", 1, null), Source(Facebook, "bid", 1, bid)]);
        var paid = new List<long>();
        // The handler has to be attached before the ad is shown, or the payment would go
        // unrecorded.
        Corvane.UacEvent += (_, _, value) => paid.Add(value.Value);
        bench.Load();
        new InterstitialLoader(Placement, autoLoad: false).Trigger("scene", null);
        bench.Game.Tap("CloseAd");

        var neighbours = Assert.Single(Events("bi_ad_impression"));
        Assert.Equal((micros, higher, lower), (Assert.Single(paid), neighbours["value_higher"].Text, neighbours["value_lower"].Text));
        // The paid event itself keeps a revenue of -1; the estimate is what goes out through
        // UacEvent.
        Assert.Equal(-1, Assert.Single(Events("interstitial_ad_paid"))["revenue"].Whole);
    }

    [Theory]
    [InlineData(CsV10)]
    [InlineData(CsMaxV7)]
    public void A_load_ends_even_when_the_table_of_fills_is_gone(ConcurrentMode mode)
    {
        using var bench = With(mode, [Source(Applovin, "max", 5, 5)]);
        // The second connection is closed again before the load, so the missing table is the one
        // thing that the load runs into.
        using (var db = new SQLite.SQLiteConnection(Files.PathOf(DatabaseHandler.FileName)))
            db.DropTable<AdFillRecord>();
        Assert.True(bench.Load().Success);
    }

    [Fact]
    public void The_floor_comes_from_the_latest_twenty_fills_of_the_format()
    {
        using var bench = With(CsV10, [Source(Applovin, "max", 5, 5)]);
        DataLayer.SaveAdFillRecord(new AdFillRecord { AdStyle = ADStyle.Interstitial, Value = 9 });
        // These twenty push the 9 out of the window, and the Reward fill of 50 belongs to another
        // format. The highest that counts is the 4, the oldest of the twenty, and the floor of 3.6
        // is nine tenths of it.
        for (var fill = 1; fill <= 20; fill++)
            DataLayer.SaveAdFillRecord(new AdFillRecord { AdStyle = ADStyle.Interstitial, Value = fill == 1 ? 4 : 1 });
        DataLayer.SaveAdFillRecord(new AdFillRecord { AdStyle = ADStyle.Reward, Value = 50 });
        Assert.Equal(3.6, bench.Load().ReqParam.FloorPrice, 1e-9);
    }

    [Fact]
    public void A_refused_client_fails_its_load_without_reaching_the_plugin()
    {
        using var bench = With(BiddingNonBidding, [Source(Admob, "a", 5, 5)]);
        bench.Plugin.RefusesClients = true;
        Assert.Equal((int)MediationError.ByAllPlatformFailed, bench.Load().GetError()?.GetCode());
        bench.Game.Run(0.1);
        // No unit counts as asked, because the load ends before any request reaches a client; the
        // log entry names the cause.
        Assert.Equal(("", "-1_ad client create failure"), (bench.Asked(), Events("adslog_error")[0]["err_msg"].Text));
    }

    [Fact]
    public void Banner_sizes_choose_their_shared_client()
    {
        using var bench = With(BiddingNonBidding, [Source(Applovin, "max", 5, 5)]);
        foreach (var size in new[] { ADSize.Banner, ADSize.LeaderBoard, ADSize.MediumRectangle })
            Corvane.LoadBanner("scene", Placement, size, ADPosition.Top, null);
        Assert.Equal(["320x50 Top", "728x90 Top", "300x250 Top"], bench.Calls("Client_Load").Select(call => call.Detail));
        // Three sizes are loaded but two clients are created, so two of the sizes share one.
        Assert.Equal(2, bench.Calls("Platform_CreateClient").Length);
    }
}
