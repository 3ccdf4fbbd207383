/*
 * Follows analytics events from SendEvent to the sinks, including start-up order, privacy,
 * conditions, periodic limits and callbacks from outside services. Starting with zero seconds
 * leaves the sinks unready, so events sent then have to wait until Host.Step moves time on.
 * Results are read back from the event file through Sent, Calls and Property. Settings and
 * replacement devices must be in place before Start, and the nested classes are such devices.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;

namespace Vantrel.Services.Tests.Modules;

public sealed class AnalyticsTests : FrameworkFixture
{
    [Fact]
    public void Early_events_go_out_in_order_after_the_properties_with_their_types_and_two_added_parameters()
    {
        Devices.Install<IBackendSdk>(new Slow());
        Start(seconds: 0);
        Analysis.SendEvent("first", ("whole", 3), ("real", 3f), ("flag", true), ("none", null), ("price", 5f.ToFormatDecimal(2)));
        Analysis.SetUserProperty("late", "x");
        Analysis.SendEvent("second");
        Host.Step(0.2);
        var names = AnalyticsFile.Read().Where(line => line["sink"].Text == "backend").Select(line => line["name"].Text);
        // Intersect keeps the order of the sequence it is called on, so this compares the order in
        // the file. The property was set after the first event and still has to go out before it.
        Assert.Equal(["late", "first", "second"], names.Intersect(["first", "second", "late"]));
        // Whole and real numbers stay numbers, while the flag, the null and the formatted price
        // become text. The thirteen digits are a timestamp in milliseconds. The second literal
        // writes its first quote as ["] because a raw string can't begin with one.
        Assert.Matches(
            """^\{"whole":3,"real":3\.0,"flag":"True","none":"null","price":"5\.00",""" +
            """["]lib_net_status":"wifi","lib_event_timestamp":\d{13}}$""",
            $"{Sent("first")[0]}");
    }

    [Fact]
    public void A_refusal_withholds_sensitive_events_even_those_that_were_already_waiting()
    {
        Start(seconds: 0);
        Analysis.SendEvent("secret", true);
        Analysis.SendEvent("plain");
        // Both events are still waiting at this point, so the refusal must be applied when they
        // are sent, not when they are queued.
        D.Resolve<IPrivacy>()!.PrivacyIsRefused = true;
        Host.Step(0.2);
        Assert.Equal((0, 1), (Sent("secret").Length, Sent("plain").Length));
        // Raising the version makes the earlier answer count no longer.
        Setting.PrivacySetting.PrivacyVersion = 1.1f;
        Assert.False(D.Resolve<IPrivacy>()!.PrivacyIsProcessed());
    }

    [Fact]
    public void A_failing_sink_and_a_repeated_default_keep_nobody_waiting()
    {
        Setting.AdjustSetting.AdjustLogLevel = 0;
        RemoteSetting.ConfigList = [new("twice", ConfigValueType.Long), new("twice", ConfigValueType.Bool)];
        Start();
        // The repeated key must not lose the event: it is still sent, and once.
        Analysis.SendEvent("repeats", ("key", 1), ("key", 2));
        Assert.Single(Sent("repeats"));
        // Callers must get a finished task that reports failure, not one that stays pending.
        Assert.True(D.Resolve<IRemoteConfig>()!.GetFetchResultAsync() is { IsCompleted: true, Result: FetchResult.Failure });
    }

    [Fact]
    public void The_social_sink_sums_real_values_and_can_be_filtered_out()
    {
        Start();
        // Both amounts are given, and the purchase must carry 1.0 from valueToSum, not 2.5 from
        // value.
        Analysis.SendEvent("fb_mobile_purchase", ("value", 2.5), ("valueToSum", 1.0), ("currency", "EUR"));
        Analysis.CreateCondition(platform => platform == AnalysisPlatform.Firebase).SendEvent("ours");
        var purchase = Assert.Single(Calls("purchase", "social"));
        Assert.Equal(("1.0", "EUR"), (purchase["amount"].Text, purchase["currency"].Text));
        Assert.DoesNotContain(Calls("event", "social"), line => line["name"].Text == "ours");
        Assert.Single(Sent("ours"));
    }

    [Fact]
    public void What_the_outside_services_call_back_becomes_events()
    {
        Devices.Install<IBackendSdk>(new Referred());
        Devices.Install<ISocialSdk>(new Linked());
        Devices.Install<IAttributionSdk>(new Attributed());
        Start();
        // The 250 characters of the referrer are spread over several parameters, and referrer_2 is
        // expected to hold 50 of them.
        Assert.Equal(50, Sent("analysis_referrer")[0]["referrer_2"].Text!.Length);
        Assert.Equal(("a b", "null"), (Sent("trafficsource")[0]["campaign"].Text, Sent("trafficsource")[0]["ad"].Text));
        Assert.Equal("organic", Sent("adjust_deeplink")[0]["network"].Text);
    }

    [Fact]
    public void A_periodic_event_is_sent_only_within_its_hours_across_runs_and_days_are_counted_once()
    {
        Setting.PeriodicReportConfiguration = [new("brief", TickType.FirstSendTime, 24)];
        // The hours add up from run to run: 0, 1, 23 and 123. Three sends fall within 24 hours of
        // the first, and the one at 123 is dropped. 123 hours are five whole days since
        // installation, and the four runs fall on three active days.
        foreach (var hoursLater in (int[])[0, 1, 22, 100])
        {
            StartAgain(hoursLater);
            Analysis.SendEvent("brief");
        }
        Assert.Equal((3, "3", "5"), (Sent("brief").Length, Property("activedays"), Property("installDays")));
    }

    [Fact]
    public void A_full_event_file_is_put_aside()
    {
        Start();
        // Leaves ten bytes of room, too few for the next event. The full file must be moved aside
        // unchanged and a new one begun.
        File.WriteAllBytes(Files.PathOf(AnalyticsFile.Name), new byte[AnalyticsFile.MaxBytes - 10]);
        Analysis.SendEvent("next");
        Assert.Equal(2, AnalyticsFile.Read().Length);
        Assert.Equal(AnalyticsFile.MaxBytes - 10, new FileInfo(Files.PathOf(AnalyticsFile.OldName)).Length);
    }

    /// <summary>
    /// Holds the backend back for 0.1 seconds, so the events of the first test are sent before it
    /// is ready and the 0.2-second step gets past it.
    /// </summary>
    private sealed class Slow : LocalBackendSdk
    {
        public override async Task<bool> CheckDependencies()
        {
            await Wait.RealSeconds(0.1);
            return true;
        }
    }

    private sealed class Referred : LocalBackendSdk
    {
        /// <summary>
        /// Answers from a worker thread, so the event must also come through when the callback
        /// arrives off the main thread.
        /// </summary>
        public override void GetReferrer(Action<string> onSuccess, Action<string> onError) =>
            Workers.Run(() => onSuccess(new string('r', 250))).Detach();
    }

    private sealed class Linked : LocalSocialSdk
    {
        public override void FetchDeferredAppLink(Action<string?, string?> onLink) =>
            MainThread.Post(() => onLink("", "analysis://authority?campaign=a%20b"));
    }

    private sealed class Attributed : LocalAttributionSdk
    {
        public override void Start(AdjustConfig config) =>
            MainThread.Post(() => config.AttributionChanged(new("organic", null, null, null, null, null)));
    }
}
