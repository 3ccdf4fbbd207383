/*
 * Runs the game's tracking on a headless host and reads back what reached the analytics file.
 * xUnit makes a new instance for each test, so the constructor gives each one its own host,
 * registers content and components and steps 0.2 s before the test body; Dispose ends the host.
 * Desire and Privacy are looked up at each use and need that host. Tests act through the trackers
 * and mostly compare the answer of LastEvent.
 */
using Vantrel.Content;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Panels;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Tests.Tracking;

public sealed class TrackingTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public TrackingTests()
    {
        ContentCatalog.Register();
        ComponentUtil.Install();
        _host.Step(0.2);
    }

    public void Dispose() => _host.Dispose();

    private static Exp16DataTool Desire => Exp16DataTool.Instance;
    private static IPrivacy Privacy => D.Resolve<IPrivacy>()!;

    /// <summary>The last event as its name and parameters, without the two that analytics adds.</summary>
    private static string LastEvent()
    {
        // Only lines for the backend sink count. The two added parameters stand last, which is why
        // SkipLast(2) leaves the event's own. Last throws if nothing has been sent yet.
        var line = AnalyticsFile.Read().Last(line => line["sink"].Text == "backend");
        var parameters = line["params"].Members.SkipLast(2).Select(member => $"{member.Key}={member.Value.Text}");
        return string.Join(' ', parameters.Prepend(line["name"].Text));
    }

    [Fact]
    public void Rewards_are_reported_by_kind_with_strangers_at_the_end()
    {
        // Magnet is counted as ufo and GoldCoins as coin. Known kinds are listed even at 0, while
        // Power has no fixed place and follows them under its own name.
        TrackerMixin.TrackGetRewards([new("Power", 15), new("Magnet", 2), new("GoldCoins", 50)], "LevelChest");
        Assert.Equal("on_get_rewards coin=50 ufo=2 extra_time=0 hint=0 shuffle=0 box_adder=0 Power=15 which=level_chest", LastEvent());
    }

    [Fact]
    public void An_authored_event_reads_its_channel_when_it_is_sent()
    {
        var channel = new IntReactiveChannel();
        var authored = new ScriptableTrackEvent
        {
            EventName = "tap",
            EventParameters = [Tracker.CurrentLevelId],
            ScriptableEventParameters = [new IntEventParameter { ParameterName = "count", IntReactiveChannel = channel }],
        };
        // Set after the event was built, so count=4 shows that SendEvent reads the channel and not
        // the constructor.
        channel.Value = 4;
        authored.SendEvent();
        Assert.Equal("tap level_id=null count=4", LastEvent());
    }

    [Fact]
    public void Coming_back_reports_the_topmost_place_and_the_whole_seconds_away()
    {
        new Node("Monitor").Add<GameResumeMonitor>();
        _host.Step();
        Array.ForEach([TrackerScene.loading, TrackerScene.home, TrackerScene.shop], TrackerDataTool.Instance.UpdateTrackScene);
        // With shop gone, home is the topmost of the two scenes left, and both events must name
        // it.
        TrackerDataTool.Instance.RemoveTrackScene(TrackerScene.shop);
        App.ReportFocus(false);
        Assert.Equal("app_pause scene=home", LastEvent());
        // The fraction is cut off and not rounded: 95.7 s away is reported as 95.
        _host.Time.Advance(TimeSpan.FromSeconds(95.7));
        _host.Step();
        App.ReportFocus(true);
        Assert.Equal("app_resume scene=home durationInSec=95", LastEvent());
    }

    [Fact]
    public void Chests_pay_a_share_of_the_cycle_in_steps_and_carry_the_rest_over()
    {
        Desire.RecordCoinNotEnough(3);
        Desire.RecordCoinNotEnough(4);
        Desire.RecordCoinActivelyObtain(4, SceneForGetPropsAndGold.ad);
        Desire.RecordCoinActivelyObtain(4, SceneForGetPropsAndGold.chestStar);
        Desire.AddCycleCoinUse(94);
        Desire.AddCyclePropUse(4);
        Desire.ComputeRewardData();
        // The calls run from left to right and the same method answers differently, so an added or
        // moved call shifts the rest. Coins come in steps of 5 and add up to 50, props to 3.
        Assert.Equal([30, 15, 5], [Desire.ComputeChestGold(), Desire.ComputeChestGold(), Desire.ComputeChestGold()]);
        Assert.Equal([2, 1, 0], [Desire.ComputeChestProp(), Desire.ComputeChestProp(), Desire.ComputeChestProp()]);
    }

    [Fact]
    public void Only_the_hundred_highest_levels_weigh_on_the_desire()
    {
        var records = Enumerable.Range(2, 100).Select(level => $$"""{"levelId":{{level}},"notEnoughCount":1}""");
        File.WriteAllText(Files.PathOf("dynamicResourceStorage"), $$"""{"goldRecordDataList":[{{string.Join(',', records)}}]}""");
        // Levels 1 to 102 now have records. The highest hundred are 3 to 102, with 99 shortages
        // and one gain, and 1/99 is just above the 1/100 for which the last line expects 0.8.
        Desire.RecordCoinActivelyObtain(1, SceneForGetPropsAndGold.ad);
        Desire.RecordCoinActivelyObtain(102, SceneForGetPropsAndGold.ad);
        Desire.InitTrackData(0, 0, 102);
        Assert.Equal("0.7", Desire.TrackData.CoinConvertRate);
        Assert.Equal(0.8f, Exp16DataTool.GetGoldComputePercent(1f / 100));
    }

    [Fact]
    public void The_policy_ends_at_its_buttons_at_any_size_and_a_refusal_is_recorded()
    {
        Privacy.OpenPrivacyWeb(PrivacyAgreementType.PrivacyPolicy);
        // The size changes while the page is open, so the layout has to follow it.
        Screen.Resize(810, 1440);
        _host.Step();
        var page = Scenes.First<WebViewObject>()!.Scroll;
        Assert.Equal(5, page.Content.Node.ChildCount);
        Assert.Equal(1680, page.Node.Rect().Size.Y, tolerance: 0.01);
        // The tap goes through the input queue at the button's place on the screen, so it would
        // miss if the page covered the button.
        InputQueue.Current.Tap(Scenes.First<PrivacyWebPanel>()!.RefuseButton.Node.Rect().OnScreen().Center);
        _host.Step(0.2);
        Assert.Equal(("privacy_decline", true, true), (LastEvent(), Privacy.PrivacyIsRefused, Privacy.PrivacyIsProcessed()));
        Assert.False(WebUtil.WebViewIsDisplaying);
    }
}
