/*
 * Checks which event screen comes between a win and the panel of the next level: the race's offer,
 * its standings or the hat's instructions. After arranges the state, credits the win and stops
 * before the first fill; the test then lets the run go on and looks at the route it arrives at.
 * The race is reached through the store's conductor, the same object the game changes, so wins and
 * robots added here count in the run.
 */
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Celebrations.Homecoming;

namespace Vantrel.Play.Tests.Celebrations;

public sealed class EventStepTests
{
    private const string RaceOffer = "/Progress/MagicRace/Open";
    private const string HatInstructions = "/Instructions/WizardHat1";

    private static MagicRaceConductor Race => Director.Instance.Store.MagicRaceConductor;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_race_is_offered_after_level_19_and_either_answer_leads_on(bool accepts)
    {
        using var game = After(19);
        game.RunUntilRoute(RaceOffer);
        game.Run(1);
        // Refusing takes two taps on Close, while accepting takes one on Start.
        foreach (var tap in accepts ? ["Start"] : (string[])["Close", "Close"])
            game.Tap(tap);

        game.RunUntilRoute(LevelStart);
        Assert.Equal(accepts, Race.IsJoined);

        // The race's step has ended already, so raising its event once more must change nothing.
        CelebrationAssets.RaceDone.Raise();
        game.Tap("Close");
        game.AssertHomeAnswers();
    }

    /// <summary>
    /// The win itself adds one to the count. With 14 before it the player reaches 15 and decides
    /// the race; with 48 hours of fast owls the robots have decided it. With neither, the run goes
    /// straight to the next level.
    /// </summary>
    [Theory]
    [InlineData(0, 0, LevelStart)]
    [InlineData(14, 0, "/Progress/MagicRace/Progress")]
    [InlineData(0, 48, "/Progress/MagicRace/Progress")]
    public void A_win_counts_for_the_race_and_only_one_that_finds_it_decided_shows_the_standings(
        int wonBefore, int hoursOfFastOwls, string route)
    {
        using var game = After(24, beforeWin: () =>
        {
            // The robots' start id is raised before the race begins, and the clock is moved after
            // it, so that the fast robots have those hours to run. With zero hours the loop is
            // skipped.
            while (hoursOfFastOwls > 0 && Race.RobotStartId < 9)
                Race.AddRobotStartId();
            Race.StartNewRace();
            for (var wins = 0; wins < wonBefore; wins++)
                Race.AddPlayerCompletedLevel();
            Host.Current.Time.UtcNow += TimeSpan.FromHours(hoursOfFastOwls);
        });
        // The race's template exists in all three cases, even where no standings are shown,
        // because the win still moves the player's count.
        Assert.Contains("RaceProgress", Templates);

        // Stops at the first route that covers the home screen, so standings that came up wrongly
        // would be caught here and not skipped.
        game.RunUntil(() => game.Route != "/Home");
        Assert.Equal(route, game.Route);
        game.SeeCelebrationsOut();
        Assert.Equal(LevelStart, game.Route);
    }

    [Fact]
    public void The_hat_is_introduced_after_level_29_in_place_of_the_race()
    {
        // A race is under way, so its progress would normally have a template. The hat's step has
        // to displace it.
        using var game = After(29, beforeWin: () => Race.StartNewRace());
        Assert.DoesNotContain("RaceProgress", Templates);
        game.RunUntilRoute(HatInstructions);
        Assert.True(UIPreferences.WizardHatHasTip);

        game.SeeCelebrationsOut();
        Assert.Equal(LevelStart, game.Route);
    }

    [Fact]
    public void A_hat_that_was_shown_meanwhile_does_not_hold_the_home_screen_up()
    {
        using var game = After(29);
        // After has already started the run, so the flag changes under a hat step that is about to
        // come. The step must then let the run go on, within five seconds.
        UIPreferences.WizardHatHasTip = true;
        game.RunUntil(() => game.Route != "/Home", seconds: 5);
        Assert.Equal(LevelStart, game.Route);
    }

    [Fact]
    public void Thirty_one_wins_in_a_row_each_end_on_a_home_screen_that_answers()
    {
        using var game = Playthrough.AtHome(1);
        for (var level = 1; level <= 31; level++)
        {
            PreparedWin.ComeHome(stars: 20 * level, triples: level);
            game.Run();
            game.SeeCelebrationsOut();
            // Not every run has to end on the next level's panel, so Close is tapped only where
            // that panel is up. AssertHomeAnswers needs the bare home route.
            if (game.Route == LevelStart)
                game.Tap("Close");
            game.AssertHomeAnswers();
            Assert.Equal(game.Gold(), game.Shown.Gold.Count.Value);
        }

        // The events are counted over all 31 wins, so an offer repeated after any later win would
        // show.
        var offers = game.Events.Count(name => name == "mr_start_pv");
        Assert.True(offers == 1, $"The race was offered {offers} times to a player who refused it at once.");
    }
}
