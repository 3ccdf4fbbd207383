/*
 * Checks the events that the framework derives from others: core events from counts of sent
 * events, value events from summed ad revenue, and threshold events from single impressions.
 * Remote sets the conditions that the next start reads, so it comes before Start or StartAgain.
 * Counts, revenue and conditions are expected to outlast a restart, which is why several tests
 * replace the remote values with unreadable ones in between.
 */
using Vantrel.Framework.UserValue;

namespace Vantrel.Services.Tests.Modules;

public sealed class DerivedEventTests : FrameworkFixture
{
    /// <summary>
    /// Amounts are in millionths, so 30,000 stands for 0.03 and 2,000,000 for 2.
    /// </summary>
    private static void Impression(long micros, int network = 1) =>
        AdRevenueFeed.Instance.ReportImpression(AdFormat.Banner, network, micros);

    [Fact]
    public void A_core_event_counts_early_events_and_across_runs_under_the_last_good_conditions()
    {
        Remote("""
            {"core_event_config": [{"event_name":"second_open","adjust_key":"token",
                                    "event_group":[{"event_name":"app_open","send_threshold":2}]}]}
            """);
        Start(seconds: 0);
        Analysis.SendEvent("app_open");
        Host.Step(0.2);
        Assert.Empty(Sent("second_open"));
        // The unreadable value must not displace the conditions from the first run. The early
        // event counts as one, the next reaches the threshold of two, and the third must not fire
        // the event again.
        Remote("""{"core_event_config": "rubbish"}""");
        StartAgain();
        Analysis.SendEvent("app_open");
        Analysis.SendEvent("app_open");
        Assert.Equal(2, Assert.Single(Sent("second_open"))["app_open"].Whole);
        Assert.Equal("token", Assert.Single(Calls("event", "attribution"))["name"].Text);
    }

    [Fact]
    public void Core_events_that_name_each_other_come_to_an_end()
    {
        Remote("""
            {"core_event_config": [{"event_name":"ping","event_group":[{"event_name":"pong","send_threshold":1}]},
                                   {"event_name":"pong","event_group":[{"event_name":"ping","send_threshold":1}]}]}
            """);
        Start();
        Analysis.SendEvent("ping");
        // The ping that is sent causes a pong, which causes a second ping. There it must end,
        // because a core event that has fired doesn't fire again.
        Assert.Equal((2, 1), (Sent("ping").Length, Sent("pong").Length));
    }

    [Fact]
    public void An_early_firing_waits_for_its_window_which_counts_from_the_first_start()
    {
        Remote("""
            {"core_event_config": [{"event_name":"late","time_limit_begin":24,"multi_shots_rate":2,
                                    "event_group":[{"event_name":"x","send_threshold":1}]}]}
            """);
        Start();
        StartAgain(hoursLater: 20);
        Analysis.SendEvent("x");
        // 20 and 5 hours put this run 25 hours after the first start, inside the window that opens
        // at 24. The condition was met at hour 20, so the event is owed but not sent at once; 180
        // seconds later both shots are out.
        StartAgain(hoursLater: 5);
        Assert.Empty(Sent("late"));
        Host.Step(180);
        Assert.Equal(2, Sent("late").Length);
    }

    [Fact]
    public void Ad_revenue_adds_up_across_a_run_without_remote_values_and_only_for_its_networks()
    {
        Remote("""
            {"user_value_event_config": [{"event_name":"ad_value","value_threshold":0.05},
                                         {"event_name":"nobody","value_threshold":0,"target_platforms":[]},
                                         {"event_name":"seven","value_threshold":0,"target_platforms":[7]}]}
            """);
        Start();
        Impression(30_000);
        Remote("broken");
        StartAgain();
        Impression(30_000, network: 7);
        Impression(30_000);
        // One impression of 0.03 stays below 0.05, so 0.06 needs the amount stored before the
        // restart. An empty platform list matches no network, and the list with 7 is served by one
        // impression.
        Assert.Equal(0.06, Assert.Single(Sent("ad_value"))["value"].Real!.Value, precision: 6);
        Assert.Equal((0, 1), (Sent("nobody").Length, Sent("seven").Length));
    }

    [Fact]
    public void Stored_revenue_is_sent_once_even_when_its_own_event_activates_entries()
    {
        Remote("""
            {"user_value_event_config": [{"event_name":"first","value_threshold":0,"time_limit_begin":1},
                                         {"event_name":"second","value_threshold":0,"activate_event_name":"first"}]}
            """);
        Start();
        Impression(1);
        // The impression comes before the window of the first event opens at hour one, so its
        // revenue is stored. When the first event goes out it activates the second in the middle
        // of the sending, and neither may be sent twice.
        Host.Time.Advance(TimeSpan.FromHours(2));
        Host.Step();
        Assert.Equal((1, 1), (Sent("first").Length, Sent("second").Length));
    }

    [Fact]
    public void A_threshold_for_single_impressions_fires_once_ever_and_only_when_exceeded()
    {
        Remote("""{"ecpm_event_config": {"ecpm_threshold":[0.05, 2], "banner_ecpm_threshold":[1]}}""");
        Start();
        Impression(2_000_000);
        StartAgain();
        Impression(2_000_000);
        // A value of 2 exceeds 0.05 and the banner's 1 but only equals the threshold of 2, which
        // therefore stays silent. The same impression in the next run adds nothing.
        Assert.Equal(
            ["ecpm_exceed_0_05", "banner_ecpm_exceed_1"],
            Calls("event").Select(line => line["name"].Text!).Where(name => name.Contains("ecpm")));
    }
}
