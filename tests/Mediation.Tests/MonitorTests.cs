/*
 * Checks the debug commands, the simulated ads they switch on, the privacy form and the forwarding
 * of exceptions. Each test makes its own bench, because the build kind, the configuration and the
 * stored preferences differ and have to be fixed before the start. Simulate switches the monitor
 * on through the same command bridge that the other commands use. Whether a client existed before
 * that call decides who serves its ads, so its place in a test matters.
 */
using Vantrel.Game.Ads;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Tracing;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>Debug commands and simulated ads.</summary>
public sealed class MonitorTests
{
    private static void Simulate()
    {
        // The monitor configuration is put in place before the command that turns the mode on.
        MediationDebugger.EnsureMonitorConfig();
        CommandBridge.Execute("bk://cmd/change_ad_monitor_mode?type=1");
    }

    [Fact]
    public void After_a_restart_simulated_ads_replace_the_plugin()
    {
        using var bench = new AdBench(isInternal: true);
        Simulate();
        // Simulate comes before the restart, so the new run starts with the mode already stored.
        // Advertiser has to be run again after it.
        bench.Game.Restart();
        var paid = new List<long>();
        Advertiser.Instance.Run();
        Advertiser.Instance.ShowBanner("level");
        bench.Game.Run(6);
        bench.Game.Tap("BannerView");
        bench.Game.Tap("BannerDetailPage/Button");
        Assert.Single(Events("banner_ad_click"));

        Corvane.UacEvent += (_, _, value) => paid.Add(value.Value);
        var start = Clock.RealTime;
        var result = Advertiser.Instance.RewardCheckAsync("level_revive");
        bench.Game.RunUntil(() => Events("reward_ad_impression").Length > 0);
        // Both times count from the same start: the impression comes 4 s after the request, and
        // the page may be closed at 7 s, 3 s later.
        Assert.Equal(4, Clock.RealTime - start, 0.1);
        bench.Game.RunUntil(() => bench.Game.Texts.Contains("点击右上角关闭"));
        Assert.Equal(7, Clock.RealTime - start, 0.15);
        bench.Game.Tap("CloseAd");

        // The empty last part shows that the plugin was never asked for a unit: banner and reward
        // both came from the simulation.
        Assert.Equal((Advertiser.RewardResult.Complete, 100_000, ""), (result.Ended(), Assert.Single(paid), bench.Asked()));
    }

    [Theory]
    [InlineData("Fail", "interstitial_ad_display_failed", InterstitialLoader.TriggerResult.Failure)]
    [InlineData("CloseAd", "interstitial_ad_closed", InterstitialLoader.TriggerResult.Success)]
    public void The_simulated_page_gives_the_game_back_however_it_ends(
        string button, string lastEvent, InterstitialLoader.TriggerResult expected)
    {
        // The first source is configured at 1 but returns 6, and the second never fills. The 6
        // expected below is therefore the returned price and not the configured one.
        PlatformMedium[] sources = [Source(Platform.Facebook, "bid", 1, 6), Source(Platform.Admob, "a", 5, null)];
        using var bench = With(ConcurrentMode.CsV10, sources, isInternal: true);
        Simulate();
        Assert.Equal(6, bench.Load().GetResult()?.GetValue());
        var results = new List<InterstitialLoader.TriggerResult>();
        new InterstitialLoader(Placement, autoLoad: false).Trigger("scene", results.Add);
        bench.Game.Tap(button);
        bench.Game.Run(10);

        Assert.Equal((expected, lastEvent), (Assert.Single(results), EventNames("interstitial_ad_")[^1]));
        // Holds for both buttons: a failed show must also return the focus and let the clock run
        // again.
        Assert.True(App.HasFocus && !Clock.IsSuspended);
    }

    [Fact]
    public void A_shared_client_from_before_the_switch_still_loads_through_the_plugin()
    {
        using var bench = With(ConcurrentMode.CsMaxV7, [Source(Platform.Applovin, "max", 5, 5)], isInternal: true);
        // Loads before the switch, so that the second load meets a client that is already there.
        bench.Load(ADStyle.Reward);
        Simulate();
        Assert.True(bench.Load(ADStyle.Reward).Success);
        Assert.Equal("1_0", AdCacheHolder.GetInstance(ADStyle.Reward).GetCacheInfo());
    }

    [Fact]
    public void The_privacy_form_of_the_internal_build_closes_with_its_button()
    {
        using var bench = new AdBench(isInternal: true).Initialize();
        Assert.True(Corvane.UmpPrivacyOptionsRequired());
        Corvane.ShowUmpPrivacyOptionsForm();
        bench.Game.Tap("OK");
        bench.Game.Run(0.1);
        Assert.Empty(bench.Game.Texts);
    }

    [Fact]
    public void An_exception_that_repeats_is_handed_on_once()
    {
        using var bench = new AdBench();
        var conditions = new List<string>();
        ExceptionHandler.Instance.ExceptionEvent += (_, condition, _) => conditions.Add(condition);
        // Follows the subscription, so the handler is in place before anything is logged.
        ExceptionHandler.Instance.Install();
        bench.Game.ExpectError("trouble");
        Log.Warning("only a warning");
        foreach (var text in (string[])["trouble", "trouble", "other trouble", "trouble"])
            Log.Exception(new InvalidOperationException(text));

        // The list goes trouble, trouble, other trouble, trouble. Only a repeat of the message
        // just before is dropped, so the last one is handed on again and three remain. The warning
        // is not among them.
        Assert.Equal([false, true, false], conditions.Select(condition => condition.Contains("other")));
    }

    [Fact]
    public void The_shipped_build_never_turns_the_monitor_on()
    {
        // Tries both ways in, the stored preference before the start and the command afterwards.
        // Neither works in a build that is not internal.
        using var bench = new AdBench(_ => Prefs.Default.SetInt("lib_m_debugger_ad_monitor", 1)).Initialize();
        Simulate();
        Assert.False(CorvaneMediation.IsMonitorAdOn());
    }

    [Fact]
    public void A_held_placement_lets_one_load_through_for_each_release()
    {
        using var bench = With(ConcurrentMode.Parallel, [Source(Platform.Adx, "a", 1, 1)], isInternal: true);
        // The hold must be set before Load, or the first request would slip through.
        CommandBridge.Execute(CommandBridge.ChangePlacementRequestState(Placement, 0));
        new InterstitialLoader(Placement, autoLoad: true).Load("loading");
        var asked = new List<string>();
        // Asked gives all requests so far, not those of one round: state 0 lets none through,
        // state 1 the first, and state 2 two more.
        for (var state = 0; state <= 2; state++)
        {
            CommandBridge.Execute(CommandBridge.ChangePlacementRequestState(Placement, state));
            bench.Game.Run(20);
            asked.Add(bench.Asked());
        }

        Assert.Equal(["", "a", "a a a"], asked);
    }

    /// <summary>
    /// A missing or unknown type on a known command logs one error. Another host or plain text is
    /// no command at all and is passed over silently. In all four cases the answer is null and the
    /// mode stays None.
    /// </summary>
    [Theory]
    [InlineData("bk://cmd/change_ad_monitor_mode?type=5", 1)]
    [InlineData("bk://cmd/change_ad_monitor_mode", 1)]
    [InlineData("bk://other/change_ad_monitor_mode?type=1", 0)]
    [InlineData("not a command", 0)]
    public void A_bad_command_changes_nothing(string command, int errors)
    {
        using var bench = new AdBench(isInternal: true);
        // Named for all cases, even those that log nothing; the exact count is checked below.
        bench.Game.ExpectError($"Please check {command} for type.");
        Assert.Null(CommandBridge.Execute(command));
        Assert.Equal((AdMonitorMode.None, errors), (AdMonitorHelper.AdMonitorMode, Log.Errors.Length));
    }

    [Fact]
    public void The_read_command_leaves_out_absent_configurations()
    {
        // Not initialized, so no configuration besides the built-in one is there to report.
        using var bench = new AdBench();
        var info = JsonTree.Parse(CommandBridge.Execute(CommandBridge.ReadMediationConfig)!);
        // Compares the whole list of keys, so an absent configuration must be left out and not
        // written as null.
        Assert.Equal(["default_", "monitor_file_path"], info["ad_config"].Members.Select(member => member.Key));
        Assert.Equal(1028, info["ad_config"]["default_"]["data"]["controller"].Items.First()["concurrent"].Whole);
    }
}
