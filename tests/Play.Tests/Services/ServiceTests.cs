/*
 * Starts the whole game with prepared files and checks what its services make of them. WithFiles
 * builds options whose Prepare step writes the same text under several names before the game reads
 * them. The results are read back from the event file, from the remote value storage and from
 * files in the data directory. The test that edits an experiment's record does so in the
 * whileClosed step of a restart, when no running game can overwrite it.
 */
using Vantrel.Foundation.Logging.Watching;
using Vantrel.Framework.Panels;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Tracking;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Services;

/// <summary>Analytics, experiments and remote values, as the whole game uses them.</summary>
public sealed class ServiceTests
{
    private const string RemoteValues = """
        {"adbreak_cd": 120,
         "core_event_config": [{"event_name":"second_open","event_group":[{"event_name":"app_open","send_threshold":2}]}],
         "experiments_distribution": {"configs":[
             {"experimentName":"modelEnlarge_exp_15","enable":true,"distributeGroup":3,"distributeObject":0}]}}
        """;

    private static string AdBreakCooldown => new RemoteEventJsonStorage("adbreak_cd").Load().Value;

    /// <summary>
    /// Takes the latest line, as a property can be written more than once; throws if it was not
    /// written at all.
    /// </summary>
    private static string? Property(string name) =>
        AnalyticsFile.Read().Last(line => line["call"].Text == "property" && line["name"].Text == name)["value"].Text;

    private static PlaytestOptions WithFiles(string text, params string[] names) =>
        new() { Prepare = () => Array.ForEach(names, name => Files.WriteWhole(Files.PathOf(name), text)) };

    [Fact]
    public void A_first_start_reports_itself_joins_every_experiment_and_a_forced_group_holds_at_the_next()
    {
        using var game = Playthrough.Start();
        game.Tap("Accept");
        game.RunUntilScene("GuideGame");
        string[] expected = ["privacy_accept", "app_first_open", "app_open", .. Enumerable.Repeat("join_exp", 8)];
        // Filtering the log by the expected names keeps order and repeats, so this also counts the
        // join_exp events: eight, one for each entry in game_model below.
        Assert.Equal(expected, game.Events.Where(expected.Contains));
        Assert.Equal(("1", "10a_11a_12a_14a_15a_16a_17a_18b", "90"), (Property("activedays"), Property("game_model"), AdBreakCooldown));

        game.Restart(whileClosed: () =>
        {
            var files = Directory.GetFiles(game.DataDirectory, "*", SearchOption.AllDirectories);
            Assert.DoesNotContain(files, path => Path.GetExtension(path) is ".tmp" or ".new");
            // Group 2 stands for the letter b, so experiment 11 has to turn from 11a into 11b at
            // the next start.
            var record = game.PathOf("ObjectFiles/pkg_exp_winStreak_exp_11.json");
            File.WriteAllText(record, File.ReadAllText(record).Replace("\"forceGroup\":0", "\"forceGroup\":2"));
        });
        game.RunUntilScene("Home");
        Assert.Contains("11b", Property("game_model"));
        Assert.True(LocalGroupUtils.IsExp11GroupB());
    }

    [Fact]
    public void Remote_values_apply_from_the_first_start()
    {
        using var game = Playthrough.AtHome(options: WithFiles(RemoteValues, LocalRemoteConfigSdk.FileName));
        Assert.Equal("120", AdBreakCooldown);
        Assert.Contains("15c", Property("game_model"));
        game.Restart();
        game.RunUntilScene("Home");
        // send_threshold is 2, so the app_open of the restart brings second_open, and a repeat of
        // it would fail here.
        Assert.Single(game.Events, "second_open");
    }

    [Fact]
    public void Damaged_records_are_set_aside_and_a_broken_remote_file_is_named_in_the_watched_log()
    {
        string[] records = ["UserValueRecord", "dynamicResourceStorage", "ObjectFiles/analysis_user_profile.json"];
        var rubbish = WithFiles("rubbish", [.. records, LocalRemoteConfigSdk.FileName, LoggerWatcher.SwitchFile]);
        using var game = Playthrough.Start(rubbish with { Level = 2 });
        game.ExpectError("is damaged");
        game.ExpectError("Deserialize failed:");
        game.RunUntilScene("Home");
        // Watching ends before the log file is read back at the end.
        LoggerWatcher.Instance.StopWatch();
        // The unreadable content survives under the old name plus .bad, while the game still gets
        // as far as Home.
        Assert.All(records, name => Assert.Equal("rubbish", File.ReadAllText(game.PathOf(name + ".bad"))));
        Assert.Contains("W/Orrin: \"remote-config.json\"", File.ReadAllText(game.PathOf("com.vantrel.game_1.0.0.txt")));
    }

    [Theory]
    [InlineData("Accept", "privacy_agree")]
    [InlineData("Reject", "privacy_decline")]
    public void Both_documents_open_from_the_privacy_screen_and_an_answer_to_the_policy_goes_on_to_the_tutorial(string answer, string sent)
    {
        using var game = Playthrough.Start();
        game.Tap("Terms of Service");
        game.Run(0.5);
        Assert.Equal((true, false, false), (game.CanTap("Close"), game.CanTap("Reject"), game.CanTap("Accept")));
        // Escape has to close the first document, or the button for the second could not be
        // tapped.
        game.PressKey(Key.Escape);
        game.Tap("Privacy Policy");
        game.Tap(answer);
        game.RunUntilScene("GuideGame");
        Assert.Single(game.Events, sent);
        Assert.False(WebUtil.WebViewIsDisplaying);
    }
}
