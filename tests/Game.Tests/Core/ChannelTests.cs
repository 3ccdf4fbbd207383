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
    public void ACommandAssetFollowsOnlyItsLatestBinding()
    {
        var asset = new ScriptableCommand();
        var enabled = new Value<bool>(true);
        var heard = 0;
        var first = new Command();
        var second = new Command(enabled);
        asset.Subscribe(() => heard++);
        Assert.False(asset.Execute() || asset.CanExecute.Value);

        asset.Bind(first.AsReactive());
        asset.Bind(second.AsReactive());
        first.Execute();
        Assert.True(asset.Execute());
        enabled.Value = false;

        Assert.False(asset.Execute() || asset.CanExecute.Value);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void TheRaceCountdownTicksOnceASecondWhileTimeStandsAndStopsAtZero()
    {
        var race = CoreAssets.MagicRace;
        race.RemainingTime.Value = TimeSpan.FromSeconds(2.5);
        Clock.TimeScale = 0;
        race.StartCountdown();
        race.StartCountdown();

        _game.Run(1.1);
        Assert.Equal((1.5, false), (race.RemainingTime.Value.TotalSeconds, race.IsTimeOut));

        _game.Run(5);
        Assert.Equal((TimeSpan.Zero, true), (race.RemainingTime.Value, race.IsTimeOut));
    }

    [Theory]
    [InlineData("-00:00:01", "00:00:00")]
    [InlineData("23:59:59", "23:59:59")]
    [InlineData("1.05:30:00", "1d 5h")]
    public void RaceTimesTurnToDaysAfterADay(string time, string text) =>
        Assert.Equal(text, MagicRaceChannel.FormatTime(TimeSpan.Parse(time)));

    [Fact]
    public void VibrationStopsAsSoonAsItIsSwitchedOffAndStaysOffAfterARestart()
    {
        static int PulsesAfterAMerge()
        {
            Assets.Require<ScriptablePreference>(CoreSettings.VibrationPreference);
            new OneShotVibrationChannel().Raise(40);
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
    public void AConfigurationSwitchesOnlyForItsOwnValueAndWhileItsConditionHolds(string value, bool condition, bool switchesOn)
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
    public void AStoredSwitchIsRestoredAndADamagedOneCountsAsOff()
    {
        CoreAssets.AdBreakActiveTask.Save(true);
        _game.Restart();
        var task = CoreAssets.AdBreakActiveTask;
        task.GetData();
        Assert.True(task.Condition.Value);

        _game.ExpectError("is damaged");
        File.WriteAllText(_game.PathOf(task.Storage.Key), "{\"isAct");
        task.GetData();
        Assert.False(task.Condition.Value);
    }

    [Fact]
    public void CommittingASliceKeepsWhatOthersHaveSavedMeanwhile()
    {
        var storage = LevelLayerGroupStorage.Shared;
        var slice = new StorableSlice<LevelLayerGroup, string?>(storage, record => record.Group, (record, name) => record.Group = name);
        Assert.Null(slice.Data);
        var other = storage.Load();
        other.Active();
        storage.Save(other);

        slice.Commit("hard");

        Assert.True(storage.Load() is { Group: "hard", IsActivated: true });
    }

    [Fact]
    public void AValueThatBuildsOnAnUnreadableRecordDoesNotReplaceTheStoredOne()
    {
        var storage = LevelLayerGroupStorage.Shared;
        var slice = new StorableSlice<LevelLayerGroup, string?>(storage, record => record.Group, (record, name) => record.Group = name);
        storage.Save(new() { Group = "hard" });
        _game.ExpectError(storage.Key);
        using (File.Open(_game.PathOf(storage.Key), FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Null(slice.Data);

        slice.Commit("easy");

        Assert.Equal(("hard", "hard"), (storage.Load().Group, slice.Data));
        slice.Commit("easy");
        Assert.Equal("easy", storage.Load().Group);
    }

    [Fact]
    public void ACanvasFollowsTheCameraThatItsAnchorHolds()
    {
        var canvas = new Node("Canvas").Add(new Canvas());
        canvas.Node.Add(new CanvasCameraReceiver { CameraAnchor = CoreAssets.UICamera });
        var camera = new Node("Camera").Add(new Camera());

        var provider = camera.Node.Add(new CameraAnchorProvider { RuntimeAnchor = CoreAssets.UICamera });
        Assert.Same(camera, canvas.Camera);

        provider.Enabled = false;
        Assert.Same(Cameras.Interface, canvas.Camera);
    }

    [Theory]
    [InlineData("Classic_Bass", true)]
    [InlineData("xXShitXx", false)]
    [InlineData("big_ASS_1", false)]
    [InlineData("Admin_01", false)]
    [InlineData("badminton", true)]
    public void NicknamesAreCheckedWhateverTheirCase(string name, bool isAccepted) =>
        Assert.Equal(isAccepted, Assets.Require<ForbiddenWordsValidator>(CoreAssets.ForbiddenWordsAddress).IsValidate(name));

    [Fact]
    public void AMalformedPatternIsLoggedOnceAndTheOthersStillApply()
    {
        _game.ExpectError("pattern is ignored");
        var validator = new ForbiddenWordsValidator { ForbiddenWordsAssets = [new() { Patterns = ["(", "bad"] }] };

        Assert.Equal([true, false], ((string[])["good", "bad"]).Select(validator.IsValidate));
        Assert.Single(Log.Errors);
    }

    [Fact]
    public void TheSceneWatcherRunsItsHandlersOnceAndKnowsAReturnFromALevel()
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
        GoTo(SceneKeys.Home, SceneKeys.MainGame);

        Assert.True(watcher.IsHomeFromMain);
        Assert.Equal(["MainGame to Home"], changes);
    }
}
