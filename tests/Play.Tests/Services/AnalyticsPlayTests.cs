/*
 * Plays the game as a user would and then checks what analytics wrote to the event file. Sent
 * turns the lines of chosen events into strings such as "app_pause scene=home", in file order, so
 * one comparison covers names, parameters and sequence. The ad test goes on to compare the sum of
 * the raw revenue lines with the single event that reports it. The last test covers the document
 * pages and looks at the live scene and the event names instead.
 */
using Vantrel.Framework.Panels;
using Vantrel.Framework.Sdks;
using Vantrel.Play.Tests.Home;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Services;

/// <summary>What a player does, as it arrives in the event file.</summary>
public sealed class AnalyticsPlayTests
{
    /// <summary>Each event of those names as its name and parameters, without the two that analytics adds.</summary>
    private static string[] Sent(params string[] names) =>
    [
        .. AnalyticsFile.Read()
            .Where(line => line["sink"].Text == "backend" && names.Contains(line["name"].Text))
            .Select(line => line["params"].Members.SkipLast(2)
                .Select(member => $"{member.Key}={member.Value.Text}")
                .Prepend(line["name"].Text))
            .Select(words => string.Join(' ', words)),
    ];

    [Fact]
    public void Leaving_the_window_reports_where_the_player_was()
    {
        using var game = HomeVisit.Begin();
        App.ReportFocus(false);
        // Three and a half seconds away must be reported as 3: the duration is cut to whole
        // seconds, not rounded.
        game.Run(3.5);
        App.ReportFocus(true);
        game.EnterLevel();
        App.ReportFocus(false);
        Assert.Equal(
            ["app_pause scene=home", "app_resume scene=home durationInSec=3", "app_pause scene=game"],
            Sent("app_pause", "app_resume"));
    }

    [Fact]
    public void Each_tap_of_an_early_level_is_reported_once_also_after_a_restart_of_the_level()
    {
        using var game = Playthrough.InLevel(2);
        game.EnterLevel();
        var robot = new Robot(game) { SecondsPerTap = 0.3 };
        // Stopping at the first match makes match_success the last event, which the check of
        // sent[^1] relies on.
        robot.TapUntil(() => game.Game!.MatchNum > 0);

        var sent = Sent("fill_in_box", "match_success");
        // Both event names are counted together, so a tap that reported twice would make the list
        // longer than the number of taps.
        Assert.Equal(robot.Taps, sent.Length);
        Assert.Equal("fill_in_box level_id=2 current_box_num=1 current_pair_num=0", sent[0]);
        Assert.Equal("match_success level_id=2 remove_pair_num=1", sent[^1]);
    }

    [Fact]
    public void The_revenue_of_shown_ads_adds_up_across_a_restart()
    {
        const string Conditions = """{"user_value_event_config": [{"event_name":"ad_value","value_threshold":0.03}]}""";
        using var game = Playthrough.InLevel(5, new()
        {
            Prepare = () => Files.WriteWhole(Files.PathOf(LocalRemoteConfigSdk.FileName), Conditions),
        });
        ReviveForAd(game);
        // One ad's revenue is still under the threshold of 0.03, so the event appears after the
        // second ad, and then with the sum of both.
        Assert.Empty(Sent("ad_value"));

        game.Restart();
        game.RunUntilScene("Home");
        game.EnterLevel();
        ReviveForAd(game);
        var paid = AnalyticsFile.Read().Where(line => line["call"].Text == "ad_revenue").Sum(line => line["revenue"].Real!.Value);
        Assert.Equal(paid, double.Parse(Assert.Single(Sent("ad_value"))["ad_value currency=USD value=".Length..]), precision: 6);
    }

    private static void ReviveForAd(Playthrough game)
    {
        game.RunOutOfTime();
        game.Tap("ReviveForAd");
        game.Tap("Continue");
        game.RunUntilRoute("/MainGame");
    }

    [Theory]
    [InlineData("Terms of Service", "Close")]
    [InlineData("Privacy Policy", "Reject")]
    public void A_document_opens_from_the_settings_ends_at_its_buttons_and_leads_back(string document, string answer)
    {
        using var game = HomeVisit.Begin();
        game.Tap("Settings");
        game.Tap(document);
        // The document is already open when the window changes, so the height checked below is
        // that of a new layout.
        Screen.Resize(810, 1440);
        game.Run(0.5);
        Assert.Equal(1680, Scenes.First<WebViewObject>()!.Scroll.Node.Rect().Size.Y, tolerance: 0.01);

        game.Tap(answer);
        game.Run(0.5);
        Assert.Equal(("/Settings", false, true), (game.Route, WebUtil.WebViewIsDisplaying, game.CanTap(document)));
        Assert.Equal(answer == "Reject", game.Events.Contains("privacy_decline"));
    }
}
