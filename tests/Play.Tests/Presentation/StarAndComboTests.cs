/*
 * Checks the star counter, the flights of stars towards it, and the combo bar with its texts,
 * light and sounds. Some tests earn stars and combos through real merges, others publish the
 * GameUI messages themselves to get exact numbers. The combo lives in the game's ICombo component
 * and the bar shows it separately, so several tests freeze, pause or restart the play and then
 * compare the two. Groups of an experiment are chosen at home, before the level is entered.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.LevelScene.Combos;
using Vantrel.Game.LevelScene.StarFlights;
using Vantrel.Game.Logic;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Rules;
using Vantrel.Play.Tests.Boosters;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Presentation.StagePlays;

namespace Vantrel.Play.Tests.Presentation;

public sealed class StarAndComboTests
{
    private static GameStars Counter => Scenes.First<GameStars>()!;

    /// <summary>
    /// True if the centre of an active star lies inside the icon on the screen, which tells that a
    /// flight has reached or is leaving that place.
    /// </summary>
    private static bool IsStarAt(Image icon) => Counter.StarPool.Node.AllBelow<Image>()
        .Exists(star => star.IsActiveAndEnabled && icon.Rect.OnScreen().Contains(star.Rect.OnScreen().Center));

    /// <summary>The share of the combo bar that is coloured.</summary>
    private static float Filled(ComboBar bar) =>
        bar.ComboProgressBar.Fill.Rect.OnScreen().Width / bar.ComboProgressBar.Root.OnScreen().Width;

    [Fact]
    public void Many_stars_fly_as_eight_and_a_reset_calls_them_back()
    {
        using var game = Playthrough.InLevel();
        List<int> shown = [];
        Counter.OnStarMoveEnd.AddListener(() => shown.Add(Counter.Stars));

        // Twenty stars fly as eight images. Seven bring 20 / 8 = 2 each, rounded down, and the
        // last brings the counter to the full 20.
        new GameUI.AddStars(20, Earned: 20, Vector3.Zero).Publish();
        game.RunUntil(() => IsStarAt(Counter.StarsIcon), seconds: 0.6, "a star to reach the counter");
        game.Run(1.5);
        new GameUI.AddStars(25, Earned: 5, Vector3.Zero).Publish();
        game.Run(0.3);
        // A total of 0 is a reset. It comes while the second flight is in the air, so none of
        // those stars may land and all eight images return to the pool.
        new GameUI.AddStars(0, Earned: 0, Vector3.Zero).Publish();
        game.Run(2);

        Assert.Equal([2, 4, 6, 8, 10, 12, 14, 20], shown);
        Assert.Equal((0, 8), (Counter.Stars, Counter.StarPool.StarObjectPool.Count));

        // The next play begins again with few stars, which fly like any others.
        new GameUI.AddStars(2, Earned: 2, Vector3.Zero).Publish();
        game.Run(2);
        // With fewer than eight stars each flies by itself, so the counter goes up by one.
        Assert.Equal([1, 2], shown[8..]);
    }

    [Theory]
    [InlineData(MagicNames.Lightning, 1, 0.03)]
    [InlineData(MagicNames.Lightning, 1, 0.15)]
    [InlineData(MagicNames.Fire, 3, 0.1)]
    public void Merges_and_strikes_that_overlap_each_have_their_own_chime_and_stars(string tile, int strikes, double pause)
    {
        using var game = BoosterPlays.WithTile(tile);
        List<int> earned = [], shown = [];
        Counter.OnStarsMoveStart.AddListener(earned.Add);
        Counter.OnStarMoveEnd.AddListener(() => shown.Add(Counter.Stars));

        // The pause decides how far merges and strikes overlap. The four ordinary sets and the
        // magic items account for five starts, and each strike adds one: 6 for Lightning, 8 for
        // Fire.
        game.Collect(game.Sets[0], pause);
        game.Collect(game.MagicItems, pause);
        for (var merge = 0; merge < 3; merge++)
            game.Collect(game.Sets[0], pause);
        game.Run(5);

        // Starts may come out of order, so they are sorted; a lost or doubled one would still
        // show. The counter's values are not sorted, as it has to climb by one at each landing.
        Assert.Equal(Enumerable.Range(1, 5 + strikes), earned.Order());
        Assert.Equal(Enumerable.Range(1, game.Game!.EarnedStars), shown);
    }

    [Fact]
    public void In_a_win_the_counter_never_steps_back_and_no_star_flashes_up()
    {
        using var game = Playthrough.InLevel(12);
        var play = game.Game!;
        // Sorting by kind puts equal items next to each other, so each three merge at once and the
        // bar does not fill up.
        game.Collect(play.Collectables().Cast<NormalEntity>().OrderBy(item => item.Identifier));

        List<int> shown = [];
        // The condition doubles as a probe: at each check it notes the counter and looks for a
        // visible star above scale 1.1, until the final value is reached.
        game.RunUntil(what: "the counter's final value", condition: () =>
        {
            shown.Add(Counter.Stars);
            Assert.DoesNotContain(
                Counter.StarPool.Node.AllBelow<Image>(),
                star => star is { IsActiveAndEnabled: true, Alpha: > 0, Node.LocalScale.X: > 1.1f });
            return shown[^1] == play.FinalStars;
        });

        // Equal to its own sorted copy, so the counter has not gone down at any check.
        Assert.Equal(shown.Order(), shown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_victory_flight_waits_for_the_ad_and_goes_on_even_if_it_fails(bool fails)
    {
        using var game = Playthrough.InLevel();
        var flight = Scenes.First<VictoryStarsB>()!;
        // Stands for the ad. The test alone decides when it ends and whether it fails.
        var ad = new Completion();
        var landings = 0;
        var shows = Record<GameUI.VictoryAdShow>();
        var finishes = Record<GameUI.VictoryStarFinish>();
        flight.InterstitialCheck = () => ad.Wait();
        flight.OnStarMoveEnd.AddListener(() => landings++);
        game.ExpectError("no ad");

        game.Collect(game.Game!.Collectables().Cast<NormalEntity>().OrderBy(item => item.Identifier));
        // One star for each begun 20 of the time left: 45 gives 2.25, rounded up to 3.
        var timeStars = (int)Math.Ceiling(game.Game!.GetComponent<ICountdown>()!.Time.Value / 20f);
        game.RunUntil(() => IsStarAt(flight.TimerIcon), seconds: 4, "a star to leave the clock");
        game.Run(6);
        // The ad is still open after six seconds, so the flight must not have reported its end.
        Assert.Empty(finishes);

        _ = fails ? ad.TryFail(new InvalidOperationException("no ad")) : ad.TrySet();
        game.RunUntilRoute("/GameVictory/Lock", seconds: 1);
        game.Run(0.2);

        // The end of the ad is announced even when it failed, so whoever heard the start also
        // hears the stop.
        Assert.Equal([true, false], shows.Select(show => show.IsStart));
        Assert.Equal((15, game.Game.GetComponent<IStars>()!.Stars.Value + timeStars), (landings, Counter.Stars));
    }

    [Fact]
    public void A_combo_brings_its_texts_colours_and_light_and_takes_them_away_when_it_runs_out()
    {
        using var game = Playthrough.InLevel(20);
        var bar = Scenes.First<ComboBar>()!;
        var light = Scenes.First<ComboEdgeLight>()!;
        List<(string, string?, bool)> seen = [];

        for (var merge = 0; merge < 8; merge++)
        {
            game.Collect(game.Sets[0]);
            game.Run(0.9);
            // Takes the single character third from the end of the combo text, or null if no such
            // text is on screen at that moment.
            seen.Add((bar.ComboText.Value, game.Texts.FirstOrDefault(text => text.Contains("Combo_X"))?[^3..^2], light.IsShowing()));
        }

        // One row for each merge: the first already shows X2, and the light comes on with the
        // fifth level and stays.
        Assert.Equal(
            [
                ("X2", null, false), ("X3", "0", false), ("X4", null, false), ("X5", "1", true),
                ("X6", null, true), ("X7", null, true), ("X8", "2", true), ("X9", "2", true),
            ],
            seen);
        Assert.Equal(Color.Hex(0xC86BFF), light.ParticleSystems[0].StartColor);
        Assert.InRange(Filled(bar), 0.5f, 0.999f);
        var sounds = ((SilentAudio)Devices.Find<IAudio>()!).Started;
        float[] notes = [.. sounds.Where(sound => sound.Clip.Name == "Combo").Select(sound => sound.Pitch)];
        // Distinct removes repeats, so the comparison holds only if each note is higher than the
        // one before.
        Assert.True(notes.Distinct().Order().SequenceEqual(notes), $"The merges' notes do not rise: {string.Join(", ", notes)}.");

        game.RunUntil(() => bar.ComboText.Value == "X1");
        Assert.Equal((false, 0, null), (light.IsShowing(), bar.ComboProgressBar.Progress, bar.ComboProgressBar.Fill.OverrideSprite));
    }

    [Fact]
    public void The_combo_bar_stands_while_frozen_and_under_a_confirmation()
    {
        using var game = Playthrough.InLevel();
        var bar = Scenes.First<ComboBar>()!.ComboProgressBar;
        game.Collect(game.Sets[0]);

        // Frozen right after the merge, so the bar must still be full after three seconds.
        LevelAssets.ComboFrozen.Value = true;
        game.Run(3);
        Assert.Equal(1, bar.Progress);

        LevelAssets.ComboFrozen.Value = false;
        game.Run(1);
        var drained = bar.Progress;
        new GameUI.Confirm(NeedPause: true).Publish();
        game.Run(1);
        Assert.Equal(drained, bar.Progress);

        new GameUI.Confirm(NeedPause: false).Publish();
        game.Run(0.5);
        // The second half proves that the bar had been draining before the confirmation, without
        // which the equality above would say nothing.
        Assert.True(bar.Progress < drained && drained < 1);
    }

    /// <summary>
    /// The first text is the button that leads back to the level, the others are tapped in turn to
    /// open the dialog.
    /// </summary>
    [Theory]
    [InlineData("Stay", "Pause", "Home")]
    [InlineData("Stay", "Pause", "Restart")]
    [InlineData("Close", "Magnifier")]
    public void The_combo_bar_waits_with_the_combo_under_a_dialog_opened_right_after_a_merge(string wayBack, params string[] taps)
    {
        using var game = Playthrough.InLevel(11);
        game.Collect(game.Sets[0]);
        Array.ForEach(taps, tap => game.Tap(tap));
        // If the combo ran on under the dialog, 8 seconds and the one after it would leave about a
        // tenth of its 10. At least 0.8 must be left.
        game.Run(8);
        game.Tap(wayBack);
        game.Run(1);

        var shareLeft = game.Game!.GetComponent<ICombo>()!.Countdown.Value / 10;
        Assert.InRange(shareLeft, 0.8f, 0.95f);
        Assert.Equal(shareLeft, Scenes.First<ComboBar>()!.ComboProgressBar.Progress, 0.08f);
    }

    [Theory]
    [InlineData(17, "nothing")]
    [InlineData(1, "frost")]
    [InlineData(1, "pause")]
    [InlineData(1, "retry")]
    public void The_combo_bar_runs_empty_just_when_the_combo_ends(int merges, string interruption)
    {
        using var game = Playthrough.InLevel(30);
        for (var merge = 0; merge < merges; merge++)
            game.Collect(game.Sets[0]);
        Interrupt(game, interruption);

        var combo = game.Game!.GetComponent<ICombo>()!;
        var bar = Scenes.First<ComboBar>()!;
        Assert.True(combo.ComboCount.Value > 1);
        // Stops at the moment when the combo itself ends. The bar may then show no more than 2
        // percent, and the text follows shortly after.
        game.RunUntil(() => combo.ComboCount.Value == 1);
        Assert.InRange(Filled(bar), 0, 0.02f);
        game.Run();
        Assert.Equal(("X1", 0), (bar.ComboText.Value, bar.ComboProgressBar.Progress));
    }

    private static void Interrupt(Playthrough game, string interruption)
    {
        // The word "nothing" matches no case and leaves the play alone. After a retry the old
        // combo is gone, so one more merge is needed to have something that can run out.
        switch (interruption)
        {
            case "frost":
                game.Run(4);
                LevelAssets.ComboFrozen.Value = true;
                game.Run(3);
                LevelAssets.ComboFrozen.Value = false;
                break;
            case "pause":
                game.Tap("Pause");
                game.Run(3);
                game.Tap("Close");
                break;
            case "retry":
                game.PlayAgain();
                game.Collect(game.Sets[0]);
                break;
        }
    }

    [Theory]
    [InlineData(0, "X1", 0)]
    [InlineData(1, "X2", 0.9f)]
    public void Frost_that_outlasts_a_full_bar_holds_only_the_combo_made_after_the_revive(int merges, string count, float progress)
    {
        using var game = Playthrough.InLevel(12);
        var bar = Scenes.First<ComboBar>()!;
        var combo = game.Game!.GetComponent<ICombo>()!;
        game.Collect(game.Sets[0]);
        // Frozen just after a merge and kept so through the loss and the revive. Only a combo made
        // after the revive may be held by it.
        LevelAssets.ComboFrozen.Value = true;
        game.FillTheBar();
        game.Tap("ReviveForGold");
        game.Run(2);
        // With merges at 0 this collects nothing, and the bar must then be empty at X1.
        game.Collect(game.Sets.Take(merges).SelectMany(set => set));
        game.Run(5);

        LevelAssets.ComboFrozen.Value = false;
        // One second after the thaw a held combo has 9 of its 10 left, which is the expected 0.9.
        game.Run(1);
        Assert.Equal(count, bar.ComboText.Value);
        Assert.Equal(progress, bar.ComboProgressBar.Progress, 0.02f);
        Assert.Equal(progress, combo.Countdown.Value / 10, 0.08f);
    }

    [Fact]
    public void The_group_without_combo_effects_keeps_the_bar_and_the_texts()
    {
        using var game = Playthrough.AtHome(5);
        ExperimentClient.SwitchExperimentIntoGroupForce("comboEffectRemove_exp_17", ExperimentGroup.B, serialized: false);
        game.EnterLevel();

        // Published without a merge, to show level 5 at once, at which the other players' edge
        // light is already on.
        new GameUI.Combo(Value: 5, Countdown: 5, IsVictory: false, Offset: 0).Publish();
        game.Run(0.4);

        Assert.Contains("X5", game.Texts);
        Assert.Contains(game.Texts, text => text.Contains("Combo_5_1"));
        Assert.False(Scenes.First<ComboEdgeLight>()!.IsShowing());
        Assert.DoesNotContain(Scenes.All<ComboExplosion>(), explosion => explosion.IsActiveAndEnabled);
    }
}
