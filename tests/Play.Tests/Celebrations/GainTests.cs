/*
 * Checks what a win adds to the bars of the home screen, and that the run of celebrations ends on
 * a screen that answers. A test compares the bars twice: right after After, while they still show
 * the old values, and once the next level's panel has come up, when they must show the new ones.
 * Others put something in the way of the run, such as the pig's notice, a broken template or a
 * level that was not won, and check that the home screen is not left locked.
 */
using Vantrel.Content.Stages;
using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Entrances;
using Vantrel.Play.Tests.Home;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Celebrations.Homecoming;

namespace Vantrel.Play.Tests.Celebrations;

public sealed class GainTests
{
    [Fact]
    public void An_ordinary_win_fills_all_bars_from_their_old_values_and_leads_to_the_next_level()
    {
        // The 380 stars are stored before the win and 240 come with it. The ring of 1000 therefore
        // goes from 0.38 to 0.62, while the level ring and the pack bar move by a tenth for one
        // win.
        using var game = After(14, stars: 240, profile: player => player.AddStarProgress(380, removeLastValue: false));
        Assert.Equal((0.38f, 0.3f, 0.3f), (StarRing, LevelRing, PackBar));
        var tip = Sight.Texts.Single(text => text.Value == "+240").Rect.OnScreen().Center;
        var chest = Scenes.All<CollectChestController>().Single(chest => chest.Node.Name == CollectChestController.StarEntranceName)
            .Node.Rect().OnScreen();
        Assert.True(tip.Y > chest.Min.Y && tip.Y < chest.Max.Y, $"The stars' number comes up at {tip}, and not beside the star chest.");
        // While the run plays, none of the three buttons may answer.
        Assert.False(game.CanTap("Play") || game.CanTap("Shop") || game.CanTap("Settings"));

        game.RunUntilRoute(LevelStart);
        Assert.Equal((0.62f, 0.4f, 0.4f), (StarRing, LevelRing, PackBar));
        var sounds = ((SilentAudio)Devices.Find<IAudio>()!).Started;
        float[] pitches = [.. sounds.Where(sound => sound.Clip.Name == "Combo").Select(sound => sound.Pitch)];
        // The star sounds must climb like the first six merges of a combo. Their pitches are
        // compared with steps 0 to 5 of the Combos group, to within a thousandth; a seventh sound
        // or a lacking one fails too.
        var merges = Sounder.GetAudioGroup("Combos")!;
        Assert.Equal(Enumerable.Range(0, 6).Select(step => merges.EvaluatePitch(step)), pitches, (merge, star) => Math.Abs(merge - star) < 1e-3f);

        game.Tap("Close");
        game.AssertHomeAnswers();
    }

    [Fact]
    public void A_win_is_celebrated_once_and_a_visit_without_one_answers_at_once()
    {
        using var game = After(14, stars: 240, triples: 30);
        game.SeeCelebrationsOut();

        // Loading the home scene again without a win must not replay anything, and the bars must
        // stand at their final values at once. For the pig, 30 of 400 points make 0.075.
        Scenes.LoadNow(SceneKeys.Home);
        game.Run(0.7);
        Assert.True(game.CanTap("Play"));
        Assert.Empty(Templates);
        Assert.Equal((0.24f, 0.4f, 0.4f, 0.075f), (StarRing, LevelRing, PackBar, PigRing));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lost_or_left_level_is_not_celebrated(bool isLost)
    {
        using var game = Playthrough.InLevel(4);
        if (isLost)
            game.RunOutOfTime();
        // Running out of time can bring up other dialogs first, so they are closed until the fail
        // screen is reached. A level that is left goes through the pause menu instead.
        while (isLost && game.Route != "/GameFail")
            game.Tap("Close");
        foreach (var tap in isLost ? ["Close"] : (string[])["Pause", "Home", "Leave"])
            game.Tap(tap);

        game.RunUntilScene("Home");
        // Ends early if a template turns up, so that a celebration begun by mistake is seen by the
        // next check before it can finish.
        game.RunUntil(() => game.CanTap("Play") || Templates.Length > 0, seconds: 1.5);
        Assert.Empty(Templates);
        game.AssertHomeAnswers();
    }

    [Fact]
    public void The_pig_gives_each_notice_once_and_the_run_waits_for_it()
    {
        using var game = HomeVisit.Begin(4);
        // The points add up over the three wins: 40 brings the first notice, 80 brings none, and
        // 400 fills the jar and brings the second.
        foreach (var (triples, hasNotice) in ((int, bool)[])[(40, true), (40, false), (320, true)])
        {
            PreparedWin.ComeHome(triples: triples);
            game.Run(4);
            Assert.Equal(PigBankManager.Default.Progress / 400f, PigRing, 1e-3f);
            // After four seconds a run without a notice has reached the next level's panel, while
            // one with a notice is still held by it.
            Assert.Equal(hasNotice, game.Route != LevelStart);
            if (hasNotice)
                game.Tap("Close");
            game.RunUntilRoute(LevelStart);
        }

        Assert.True(PigBankManager.Default.IsFirstFull);
    }

    [Fact]
    public void Breaking_the_pig_in_its_notice_pays_and_lets_the_run_go_on()
    {
        // With 250 points the pig can already be broken in its first notice. The purchase pays one
        // coin for each point, in the stored gold and in the number on display, and empties the
        // ring.
        using var game = After(4, triples: 250);
        var gold = game.Gold();
        foreach (var tap in (string[])["$0.99", "StandInSheet/Buy", "Claim"])
            game.Tap(tap);

        game.RunUntilRoute(LevelStart);
        Assert.Equal((gold + 250, gold + 250, 0f), (game.Gold(), game.Shown.Gold.Count.Value, PigRing));
    }

    [Fact]
    public void A_pulse_of_the_ring_empties_its_entrance()
    {
        using var game = After(14);
        game.Run(0.75);
        // Runs the first pulse by hand, apart from the run's own timeline, to see what this pulse
        // alone does to the ring.
        var pulses = Scenes.First<LevelChestCongratulationView>()!.CongratulationAnimation.NewChestAnimation!;
        var routine = pulses.Run(pulses.First());

        game.RunUntil(() => !routine.IsRunning, seconds: 0.7);
        Assert.Equal(0, LevelRing);
    }

    [Theory]
    [InlineData("gateway")]
    [InlineData("template")]
    [InlineData("end")]
    public void A_celebration_that_lacks_something_does_not_keep_the_home_screen_locked(string lacking)
    {
        using var game = HomeVisit.Begin(14);
        // The gateway case removes a service that the celebration asks for. In the template case
        // the assertion throws while the template is being built. In the end case the template
        // builds with nothing in it, so nothing in it can report that it has finished.
        if (lacking == "gateway")
            DependencyManager.Instance.RemoveDescriptor(typeof(ILevelChestCongratulationGateway));
        else
            Assets.RegisterTemplate(CelebrationCatalog.LevelChest, _ => Assert.Equal("end", lacking));
        game.ExpectError("");

        PreparedWin.ComeHome();
        game.RunUntilRoute(LevelStart);
        game.Tap("Close");
        game.AssertHomeAnswers();
    }

    [Fact]
    public void The_home_screen_can_be_opened_alone()
    {
        // The home scene is the first to load here, with no earlier scene to prepare it. Level 14
        // lies between the packs of levels 10 and 20, so the label names 20.
        using var game = Playthrough.Start(new() { Level = 14, FirstScene = HomeScene.Alone });
        game.Run(1);
        Assert.Contains("Lv.20", game.Texts);
    }
}
