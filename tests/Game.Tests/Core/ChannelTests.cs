/*
 * Covers the small shared parts of the core: commands, the race countdown, vibration, remote
 * switches, stored records, camera anchors, nickname checks and the scene watcher. Every test gets
 * its own playthrough without a first scene, which supplies the clock, the assets, the log and a
 * folder for saved files. Restarting it shows what survives in storage and what was only held in
 * memory. Tests that provoke an error announce it with ExpectError before the step that logs it.
 */
using Vantrel.Content.Configuration;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Records;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Model.Layers;
using Vantrel.Playtest;

namespace Vantrel.Game.Tests.Core;

public sealed class ChannelTests : IDisposable
{
    private readonly Playthrough _game = Playthrough.Start(new() { FirstScene = null });

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_command_asset_follows_only_its_latest_binding()
    {
        var asset = new ScriptableCommand();
        var enabled = new Value<bool>(true);
        var heard = 0;
        var first = new Command();
        var second = new Command(enabled);
        asset.Subscribe(() => heard++);
        // Without a binding the asset cannot be executed, and trying to is no error.
        Assert.False(asset.Execute() || asset.CanExecute.Value);

        asset.Bind(first.AsReactive());
        asset.Bind(second.AsReactive());
        // The first command is no longer bound, so running it must not reach the asset's
        // subscriber. The one time heard comes from the next line.
        first.Execute();
        Assert.True(asset.Execute());
        enabled.Value = false;

        Assert.False(asset.Execute() || asset.CanExecute.Value);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void The_race_countdown_ticks_once_a_second_while_time_stands_and_stops_at_zero()
    {
        var race = CoreAssets.MagicRace;
        race.RemainingTime.Value = TimeSpan.FromSeconds(2.5);
        Clock.TimeScale = 0;
        race.StartCountdown();
        // The second start must not add a second ticker: after 1.1 seconds 2.5 has become 1.5,
        // where two tickers would have left 0.5.
        race.StartCountdown();

        _game.Run(1.1);
        Assert.Equal((1.5, false), (race.RemainingTime.Value.TotalSeconds, race.IsTimeOut));

        // The remaining 1.5 goes to 0.5 and then to exactly zero instead of -0.5, and only then is
        // the time out.
        _game.Run(5);
        Assert.Equal((TimeSpan.Zero, true), (race.RemainingTime.Value, race.IsTimeOut));
    }

    [Theory]
    [InlineData("-00:00:01", "00:00:00")]
    [InlineData("23:59:59", "23:59:59")]
    [InlineData("1.05:30:00", "1d 5h")]
    public void Race_times_turn_to_days_after_a_day(string time, string text) =>
        Assert.Equal(text, MagicRaceChannel.FormatTime(TimeSpan.Parse(time)));

    [Fact]
    public void Vibration_stops_as_soon_as_it_is_switched_off_and_stays_off_after_a_restart()
    {
        static int PulsesAfterAMerge()
        {
            Assets.Require<ScriptablePreference>(CoreSettings.VibrationPreference);
            new OneShotVibrationChannel().Raise(40);
            // A running count, not the pulses of this one call. The second 1 in the test therefore
            // means that no pulse was added, and the 0 after the restart that the count began anew
            // and the stored setting held.
            return ((StillVibration)Vibrator.Motor).Pulses;
        }

        Assert.Equal(1, PulsesAfterAMerge());
        UIPreferences.VibratorEnable = false;
        Assert.Equal(1, PulsesAfterAMerge());

        _game.Restart();
        Assert.Equal(0, PulsesAfterAMerge());
    }

    [Theory]
    [InlineData("B", true, true)]
    [InlineData("B", false, false)]
    [InlineData("C", true, false)]
    [InlineData(" ", true, false)]
    public void A_configuration_switches_only_for_its_own_value_and_while_its_condition_holds(string value, bool condition, bool switchesOn)
    {
        var channel = new BoolReactiveChannel();
        var config = new ConditionalRemoteConfig
        {
            ConfigKey = "key",
            Conditional = new BoolReference { Variable = new BoolVariable { Value = condition } },
            ControlChannels = [new("A"), new("B", [channel]), new(" ", [channel])],
        };

        config.ReadValue(value);

        Assert.Equal(switchesOn, channel.Value);
    }

    [Fact]
    public void A_stored_switch_is_restored_and_a_damaged_one_counts_as_off()
    {
        CoreAssets.AdBreakActiveTask.Save(true);
        _game.Restart();
        // Fetched again after the restart, so that the state comes from storage and not from the
        // object that saved it.
        var task = CoreAssets.AdBreakActiveTask;
        task.GetData();
        Assert.True(task.Condition.Value);

        _game.ExpectError("is damaged");
        File.WriteAllText(_game.PathOf(task.Storage.Key), "{\"isAct");
        // The condition was true until now. Reading the cut-off JSON has to set it to false and
        // not leave the old value standing.
        task.GetData();
        Assert.False(task.Condition.Value);
    }

    [Fact]
    public void Committing_a_slice_keeps_what_others_have_saved_meanwhile()
    {
        var storage = LevelLayerGroupStorage.Shared;
        var slice = new StorableSlice<LevelLayerGroup, string?>(storage, record => record.Group, (record, name) => record.Group = name);
        // Reading here, before the other save, gives the slice a view of the record that is out of
        // date by the time it commits.
        Assert.Null(slice.Data);
        var other = storage.Load();
        other.Active();
        storage.Save(other);

        // Commit has to write the group into the record as it is stored now. Writing back the one
        // read earlier would lose the activation.
        slice.Commit("hard");

        Assert.True(storage.Load() is { Group: "hard", IsActivated: true });
    }

    [Fact]
    public void A_value_that_builds_on_an_unreadable_record_does_not_replace_the_stored_one()
    {
        var storage = LevelLayerGroupStorage.Shared;
        var slice = new StorableSlice<LevelLayerGroup, string?>(storage, record => record.Group, (record, name) => record.Group = name);
        storage.Save(new() { Group = "hard" });
        _game.ExpectError(storage.Key);
        // The exclusive lock makes the read fail while the file itself stays intact, so the slice
        // has no value although "hard" is stored.
        using (File.Open(_game.PathOf(storage.Key), FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Null(slice.Data);

        // This commit rests on the failed read and must be dropped. Once the slice has read "hard"
        // in the check below, the same commit goes through.
        slice.Commit("easy");

        Assert.Equal(("hard", "hard"), (storage.Load().Group, slice.Data));
        slice.Commit("easy");
        Assert.Equal("easy", storage.Load().Group);
    }

    [Fact]
    public void A_canvas_follows_the_camera_that_its_anchor_holds()
    {
        var canvas = new Node("Canvas").Add(new Canvas());
        canvas.Node.Add(new CanvasCameraReceiver { CameraAnchor = CoreAssets.UICamera });
        var camera = new Node("Camera").Add(new Camera());

        // The receiver was there first, so the canvas has to take up the camera when the anchor is
        // filled later. Disabling the provider empties the anchor again, and the canvas falls back
        // to the interface camera.
        var provider = camera.Node.Add(new CameraAnchorProvider { RuntimeAnchor = CoreAssets.UICamera });
        Assert.Same(camera, canvas.Camera);

        provider.Enabled = false;
        Assert.Same(Cameras.Interface, canvas.Camera);
    }

    /// <summary>
    /// Some words count only when they stand apart: "Bass" and "badminton" contain a forbidden word
    /// and pass, while the same words set off by an underscore or the end of the name are refused.
    /// Others are found in the middle of a name too.
    /// </summary>
    [Theory]
    [InlineData("Classic_Bass", true)]
    [InlineData("xXShitXx", false)]
    [InlineData("big_ASS_1", false)]
    [InlineData("Admin_01", false)]
    [InlineData("badminton", true)]
    public void Nicknames_are_checked_whatever_their_case(string name, bool isAccepted) =>
        Assert.Equal(isAccepted, Assets.Require<ForbiddenWordsValidator>(CoreAssets.ForbiddenWordsAddress).IsValidate(name));

    [Fact]
    public void A_malformed_pattern_is_logged_once_and_the_others_still_apply()
    {
        _game.ExpectError("pattern is ignored");
        // The lone parenthesis is not a valid regular expression. Two names are checked against
        // it, yet only one error may be logged.
        var validator = new ForbiddenWordsValidator { ForbiddenWordsAssets = [new() { Patterns = ["(", "bad"] }] };

        Assert.Equal([true, false], ((string[])["good", "bad"]).Select(validator.IsValidate));
        Assert.Single(Log.Errors);
    }

    [Fact]
    public void The_scene_watcher_runs_its_handlers_once_and_knows_a_return_from_a_level()
    {
        var watcher = SceneWatcher.Default;
        var changes = new List<string>();
        void GoTo(params string[] scenes) => Array.ForEach(scenes, scene =>
        {
            Scenes.Register(scene, _ => { });
            Scenes.LoadNow(scene);
        });
        watcher.OnNewScenePendingEvents += (from, to) => changes.Add($"{from} to {to}");

        GoTo(SceneKeys.Loading, SceneKeys.Home, SceneKeys.MainGame);
        Assert.False(watcher.IsHomeFromMain);
        watcher.StartWatchSceneChange();
        // Only scene changes after the watch has started count. The return to Home runs the
        // handler and uses it up, so the following change to MainGame adds nothing, and the return
        // stays remembered.
        GoTo(SceneKeys.Home, SceneKeys.MainGame);

        Assert.True(watcher.IsHomeFromMain);
        Assert.Equal(["MainGame to Home"], changes);
    }
}
