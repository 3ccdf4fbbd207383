/*
 * Adds extra logics to a level's settings and checks what they do, and that the level survives one
 * that throws. InLevelWith opens home, appends the test's registers to those of the main game's
 * manager and only then enters the level, so that they take part in its start. Given hands out a
 * finished logic, Tuner records what it is told, and FailsOnce throws at one chosen step.
 */
using Vantrel.Content.Configuration;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic.Analytics;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Levels;

/// <summary>Logics that settings can add to a level, and those that no player sees.</summary>
public sealed class OptionalLogicTests
{
    /// <summary>
    /// The registers come as a function that runs after home is open and before the level is
    /// entered, so it can adopt assets and choose boosters for that start. The returned playthrough
    /// is the caller's to dispose.
    /// </summary>
    private static Playthrough InLevelWith(Func<ScriptableRegister[]> registers, string? expectedError = null)
    {
        var game = Playthrough.AtHome(4, new()
        {
            Profile = player =>
            {
                player.AddItem(ItemNames.GoldCoins, 500);
                player.AddItem(ItemNames.Stopwatch, 2);
            },
        });
        var manager = Assets.Require<ScriptableLogicManager>(LevelLogics.MainGame);
        manager.Registers = [.. manager.Registers, .. registers()];
        if (expectedError is not null)
            game.ExpectError(expectedError);
        game.EnterLevel();
        return game;
    }

    private static ScriptableRegister Ready(ILogic logic) => new() { ScriptableLogic = new Given(logic) };

    [Fact]
    public void The_tuner_hears_of_every_stage_of_a_play()
    {
        var tuner = new Tuner();
        using var game = InLevelWith(() =>
            [Ready(new GameFrameTimeAnnotationLogic(tuner)), Ready(new GameLoadingTimeAnnotationLogic(tuner))]);

        game.FillTheBar();
        game.Tap("ReviveForGold");
        game.RunUntil(() => !game.Game!.IsHalted());
        game.PlayAgain();

        // The first four entries come from entering the level, the next Play from the revive, and
        // the last two from the retry, which loads no level resources anew.
        Assert.Equal(["GameNext LevelResLoad", "ModelDown", "GameNext ends", "Play", "Play", "ModelDown", "Play"], tuner.Heard);
    }

    [Fact]
    public void A_switch_is_copied_for_a_new_game_but_not_for_a_retry()
    {
        // Both are set inside the function, which InLevelWith has run by the time it returns.
        BoolReactiveChannel source = null!, trigger = null!;
        using var game = InLevelWith(() =>
        {
            source = Assets.Adopt(new BoolReactiveChannel { InitialValue = true });
            trigger = Assets.Adopt(new BoolReactiveChannel());
            return [new() { ScriptableLogic = new ScriptableSwitchOnNextGame { Source = source, Trigger = trigger } }];
        });

        // The trigger took over true on entry, so it would turn false here if the retry copied the
        // changed source.
        source.Value = false;
        game.PlayAgain();

        Assert.True(trigger.Value);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void A_set_of_templates_is_loaded_once_while_its_register_is_activated(bool isActivated, int copies)
    {
        using var game = InLevelWith(() =>
        {
            var set = new GameObjectReferenceSet();
            Assets.RegisterTemplate("Ornament", _ => { });
            set.Add("Ornament");
            var condition = Assets.Adopt(new ActiveChannel { InitialValue = isActivated });
            var logic = new ReferenceSetAssetsLoad { SceneObjectReferenceSet = set };
            return [new LegacyConditionalRegister { Condition = condition, ScriptableLogic = logic }];
        });
        var first = game.Game;

        new GameUI.Play(SelectClock: false, SelectMagnet: false, LevelId: 5, FromFail: false).Publish();
        // The game of level 4 is started too, so the wait has to ask for a different one.
        game.RunUntil(() => game.Game is { IsStarted: true } next && next != first);

        // Two levels have been entered by now, so a single copy shows that the second did not add
        // another.
        Assert.Equal(copies, Scenes.Active.Root.Children.Count(node => node.Name.StartsWith("Ornament", StringComparison.Ordinal)));
    }

    [Fact]
    public void Items_of_another_size_have_it_again_after_a_revive()
    {
        using var game = InLevelWith(() => [Ready(new ModelOptimizationLogic { Classify = _ => ModelOptimizationLogic.ModelSize.Small })]);

        game.FillTheBar();
        game.Tap("ReviveForGold");
        game.Run(2);

        // Each item is classed as small, which means a scale of 0.7; the two seconds leave time
        // for those from the bar to fly back.
        Assert.All(game.Game!.Entities.Keys, item => Assert.Equal(0.7f, item.LocalScale.X, 0.001));
    }

    [Theory]
    [InlineData(nameof(ScriptableLogic.CreateLogic))]
    [InlineData(nameof(IRegister.OnRegister))]
    [InlineData(nameof(IGameReset.OnReset))]
    [InlineData(nameof(IGameNext.OnNext))]
    [InlineData(nameof(IGameCreate.OnCreateAsync))]
    [InlineData(nameof(IBoosterPlay.OnPlayAsync))]
    [InlineData(nameof(IGameStart.OnStart))]
    public void A_level_comes_up_whole_although_one_of_its_logics_fails_once(string step)
    {
        using var game = InLevelWith(() =>
        {
            BoosterMixin.Shared.UseStopwatch();
            return [new() { ScriptableLogic = new FailsOnce(step) }];
        }, expectedError: step);
        game.Run(1);
        game.RunUntil(() => game.Game is { IsStarted: true });
        // The failed start and the one that succeeds are charged as one: a single life and one of
        // the two stopwatches. The time above the level's duration shows that the stopwatch still
        // took effect.
        Assert.Equal((4, 1), (PowerManager.Instance.Power, game.Player.QueryItemCount(ItemNames.Stopwatch)));
        Assert.True(game.Game!.SecondsLeft > game.Game!.Level.Duration);
        game.Win();
        Assert.Equal(5, game.SavedJson["mainGameLevel"].Whole);
    }

    [Theory]
    [InlineData(LevelLogics.GuideGame, 1)]
    [InlineData(LevelLogics.MainGame, 4)]
    public void After_a_restart_that_fails_the_level_can_be_won(string logics, int level)
    {
        using var game = Playthrough.InLevel(level, new()
        {
            Prepare = () =>
            {
                var manager = Assets.Require<ScriptableLogicManager>(logics);
                // Entering the level makes the first OnReset call, which passes; the restart makes
                // the second, which throws.
                var slip = new FailsOnce(nameof(IGameReset.OnReset), callsBefore: 1);
                manager.Registers = [.. manager.Registers, new() { ScriptableLogic = slip }];
            },
        });
        game.ExpectError(nameof(IGameReset.OnReset));

        new GameUI.Play(SelectClock: false, SelectMagnet: false, level, FromFail: false).Publish();
        game.Run(1);
        game.RunUntil(() => game.Game is { IsStarted: true });
        game.Win();
    }

    private sealed class FailsOnce(string step, int callsBefore = 0)
        : ScriptableLogic, IRegister, IGameReset, IGameNext, IGameCreate, IBoosterPlay, IGameStart
    {
        private int _calls;

        public bool Enable { get; set; } = true;

        /// <summary>
        /// Hands out itself, so the count of calls carries over to a second start; a new logic with
        /// a count of 0 would fail again.
        /// </summary>
        public override ILogic CreateLogic() => Pass(nameof(CreateLogic), this);

        public IDisposable OnRegister() => Pass(nameof(OnRegister), new Bag());

        public void OnReset() => Pass(nameof(OnReset), 0);

        public void OnNext(IGame game) => Pass(nameof(OnNext), 0);

        public Task OnCreateAsync(CancellationToken cancellationToken) => Pass(nameof(OnCreateAsync), Task.CompletedTask);

        public Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken) => Pass(nameof(OnPlayAsync), Task.CompletedTask);

        public void OnStart() => Pass(nameof(OnStart), 0);

        /// <summary>
        /// Counts only calls of the chosen step, since &amp;&amp; skips the counter for other
        /// names. With callsBefore at 1, the first call compares 0 with 1 and passes, the second
        /// throws, and the third compares 2 with 1 and passes. The methods that return a task throw
        /// at once too, instead of handing back a failed task.
        /// </summary>
        private T Pass<T>(string name, T result) =>
            name == step && _calls++ == callsBefore ? throw new InvalidOperationException(step) : result;
    }

    private sealed class Given(ILogic logic) : ScriptableLogic
    {
        /// <summary>
        /// Gives the same logic at each call, so a test can keep hold of what the logic works with.
        /// </summary>
        public override ILogic CreateLogic() => logic;
    }

    private sealed class Tuner : IFrameTimeAnnotation, ILoadingTimeAnnotation
    {
        /// <summary>
        /// Both interfaces write into this one list, which keeps the order between frame and
        /// loading news.
        /// </summary>
        public List<string> Heard { get; } = [];

        public (string Status, bool Success) Set(Annotation annotation) => Hear($"{annotation.PageStage}");

        public (string Status, bool Success) Start(object key, Annotation annotation) => Hear($"{key} {annotation.LoadStage}");

        public (string Status, bool Success) Stop(object key) => Hear($"{key} ends");

        private (string, bool) Hear(string news)
        {
            Heard.Add(news);
            return ("Ok", true);
        }
    }
}
