/*
 * Plays one continuous career by taps, from the first start until level 35 is reached, and checks
 * the outcome against the saved player, the diary and the event log. The loop wins a level, walks
 * to the start of the next, compares the screen with what is saved and then may spend time at
 * home. Certain levels carry an episode, such as a free prop, two revives, a purchase or a
 * restart, which runs before the win or at home. The steps share one game and one player, so an
 * episode that moves or changes its spending also shifts the totals counted at the end.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Careers;

/// <summary>One player from the first start to level 35. Nothing is prepared, given or skipped: all comes about by taps.</summary>
public sealed class CareerTests : IDisposable
{
    /// <summary>
    /// Level 35 is reached but not played: the loop wins levels 1 to 34, which is why 34 successes
    /// are expected at the end.
    /// </summary>
    private const int LastLevel = 35;

    /// <summary>
    /// Field initializers run before the constructor body, so the game is already running when the
    /// career attaches its diary to it.
    /// </summary>
    private readonly Playthrough _game = Playthrough.Start();
    private readonly Career _career;

    public CareerTests() => _career = new(_game);

    private int Level => _game.Player.MainGameLevel;

    private int Gold => _career.Gold;

    private Diary Diary => _career.Diary;

    /// <summary>
    /// Built anew at each read, so a copy kept in a variable can be compared with the state after a
    /// restart.
    /// </summary>
    private string Possessions =>
        $"level {Level}, gold {Gold}, props {string.Join(' ', Career.Props.Select(_game.Player.QueryItemCount))}, "
        + $"stars {_game.Player.StarChestProgress.TotalValue}, pig {PigBankManager.Default.Progress}, "
        + $"race {Director.Instance.Store.MagicRaceConductor.IsJoined}";

    [Fact]
    public void A_new_player_meets_the_whole_game_on_the_way_to_level_35()
    {
        _career.AwaitPlay();
        Assert.Equal("GuideGame", _game.Scene);
        for (var level = 1; level < LastLevel; level++)
        {
            PlayAndWin(level);
            _career.GoToLevelStart();
            Assert.Equal(level + 1, Level);
            _career.AssertTheScreenShowsWhatIsSaved();
            SpendTimeAtHome();
        }

        AssertThatAllHasHappened();
    }

    private void PlayAndWin(int level)
    {
        // The first start leads straight into level 1, so there is no start dialog to go through.
        if (level > 1)
            _career.StartLevel(level switch
            {
                UnlockLevels.Magnet => ["Saucer"],
                UnlockLevels.Stopwatch => ["Stopwatch"],
                _ => [],
            });
        Action? episode = level switch
        {
            5 => () => UseTheFreeProp(ItemNames.BoxAdder, () => _game.Game!.CollectionSlot.Capacity == 8),
            6 => LoseAfterBothRevives,
            10 => () => UseTheFreeProp(ItemNames.Magnifier, () => _game.Game!.MatchNum > 0),
            15 => Shuffle,
            _ => null,
        };
        episode?.Invoke();
        _career.Win();
        if (level == 4)
            MultiplyTheStars();
    }

    private void SpendTimeAtHome()
    {
        // The win has already raised the level: case 14 runs after level 13 is won. Without an
        // episode the player stays at the start of the next level.
        Action? episode = Level switch { 14 => _career.BuyThePackOnTopOfTheShop, 23 => ComeBackAnHourLater, 27 => BreakThePig, _ => null };
        if (episode is null)
            return;
        _career.GoHome();
        episode();
    }

    private void UseTheFreeProp(string prop, Func<bool> hasWorked)
    {
        _game.RunUntil(() => _game.Texts.Contains("Free"));
        _game.Run(2.5);
        // Makes sure that the condition does not hold yet, since otherwise the wait after the tap
        // would pass without the prop doing anything.
        Assert.False(hasWorked());
        _game.Tap(prop);
        _game.RunUntil(hasWorked, what: $"{prop} to work");
        _game.Run(2);
    }

    private void Shuffle()
    {
        // Items still moving by more than 1 could meet the condition before the prop is tapped and
        // fail the check in UseTheFreeProp.
        _game.Run(3);
        var places = _game.Game!.Entities.Keys.ToDictionary(item => item, item => item.Position);
        UseTheFreeProp(
            ItemNames.Agitator,
            () => places.Count(place => Vector3.Distance(place.Key.Position, place.Value) > 1) > places.Count / 2);
    }

    /// <summary>
    /// Fails three times in one level: the first revive costs 100 gold, the second an ad, and the
    /// third failure ends the attempt.
    /// </summary>
    private void LoseAfterBothRevives()
    {
        var gold = Gold;
        var lives = PowerManager.Instance.Power;
        _game.FillTheBar();
        _game.Tap("ReviveForGold");
        _career.AwaitPlay();
        Assert.Equal(gold - 100, Gold);

        // The wait is as long as the time left on the level clock, plus five seconds of margin.
        _game.RunUntilRoute("/GameOver/TimeOut", seconds: _game.Game!.SecondsLeft + 5);
        _game.Tap("ReviveForAd");
        _game.Tap("Continue");
        _career.AwaitPlay();
        // The revive after a timeout gives about a minute; the range allows for the moments that
        // pass until play resumes.
        Assert.InRange(_game.Game!.SecondsLeft, 58, 60);

        _game.FillTheBar();
        _career.AnswerUntil(() => _game.Route == "/GameFail");
        _game.Tap("Try again");
        _career.AwaitPlay();
        // The retry stays on level 6 and takes one life, while the gold is down by the first
        // revive alone.
        Assert.Equal((6, gold - 100, lives - 1), (Level, Gold, PowerManager.Instance.Power));
    }

    private void MultiplyTheStars()
    {
        var stars = _game.View!.Route.Query.GetInt("Stars");
        var before = _game.Player.StarChestProgress.TotalValue;
        _game.RunUntil(() => _game.CanTap("X5"));
        _game.Tap("Multiply");
        _game.Tap("Continue");
        _career.AnswerUntil(() => _game.Scene == "Home");
        // The stars of the win are already in the total, so five times as many adds four more
        // shares: 30 stars would add 120.
        Assert.Equal(before + 4 * stars, _game.Player.StarChestProgress.TotalValue);
    }

    private void BreakThePig()
    {
        var gold = Gold;
        var saved = PigBankManager.Default.Progress;
        foreach (var tap in (string[])["PiggyBank", "Break", "StandInSheet/Buy", "Claim"])
            _game.Tap(tap);
        // Going home answers whatever follows the claim, so that the gold is compared once the
        // home screen stays free.
        _career.GoHome();
        Assert.Equal((gold + saved, 0), (Gold, PigBankManager.Default.Progress));
    }

    private void ComeBackAnHourLater()
    {
        var left = Possessions;
        _career.Restart(away: TimeSpan.FromHours(1));
        _career.GoHome();
        Assert.Equal(left, Possessions);
    }

    private void AssertThatAllHasHappened()
    {
        Diary.AssertFirstAt(
            (nameof(LightingMessage), 7), (nameof(FireMessage), 8), (nameof(FrozenTimeMessage), 9),
            (nameof(BoxAdderEffectMessage), 11), (nameof(BoxCleanerMessage), 12),
            (nameof(WindUpMessage), 13), ("MachineIn", 7), ("SaucerBeam", 20), ("ClockRing", 25),
            ("/Instructions/WizardHat1", 30), ("HatIn", 30),
            ("/Progress/MagicRace/Open", 20), ("/MagicRace/Reward/1", 35));
        Assert.Equal([11, 21, 31], Diary.LevelsOf("PackOpen"));
        // An ad that did not come yields level 0, which falls outside the range.
        Assert.InRange(Diary.LevelsOf(nameof(InterstitialCompleteMessage)).FirstOrDefault(), 7, 20);

        // A name that was not sent gives an empty group, so it shows up as a count of 0 instead of
        // throwing.
        var sent = _game.Events.ToLookup(name => name);
        (string Name, int Times)[] expected =
        [
            ("tutorial_end", 1), ("level_success", 34), ("level_failed_pv", 1), ("revive_success", 2), ("reward_ad_over", 4),
            ("level_chest_claim", 4), ("vtr_purchase_success", 2), ("mr_win", 1), ("app_open", 2),
        ];
        Assert.Equal(expected, expected.Select(each => (each.Name, sent[each.Name].Count())));
        Assert.NotEmpty(sent["star_chest_claim"]);
    }

    public void Dispose() => _game.Dispose();
}
