/*
 * Plays the real game with the house ad plugin and checks that ads neither block its flow nor
 * cover its buttons. InLevel installs the scripted plugin before the game starts, and
 * AfterCooldown also moves the clock to where an interstitial may come. The tests of the ways out
 * take a route from _exits by name, deal with the ad, and leave it to AssertGoneOn to check where
 * the game has arrived. The tests of the strip open a screen and pass it to AssertClearOfTheStrip.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Pages;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Ads;

/// <summary>The house ads among the game's real screens.</summary>
public sealed class AdPlayTests
{
    /// <summary>
    /// Tests find the overlay, the ad and the toast by these texts, so they have to match what is
    /// shown on screen word for word.
    /// </summary>
    private const string Overlay = "Loading ad...";
    private const string AdNotice = "Our own ad. Nothing leaves your computer.";
    private const string NoAdToast = "No reward this time. Try again!";

    // How the player comes to an interstitial, and the scene and route in which the game has gone on after it.
    private static readonly Dictionary<string, (Action<Playthrough> Leave, string Scene, string Route)> _exits = new()
    {
        ["going on"] = (game => Taps(game, "Pause", "Continue"), "MainGame", "/MainGame"),
        ["staying"] = (game => Taps(game, "Pause", "Home", "Stay"), "MainGame", "/MainGame"),
        ["quitting"] = (game => Taps(game, "Pause", "Home", "Leave"), "Home", "/Home"),
        ["restarting"] = (game => Taps(game, "Pause", "Restart", "Restart"), "MainGame", "/Pause/SelectBoosters"),
        ["losing"] = (Lose, "MainGame", "/GameFail"),
    };

    public static TheoryData<string> Exits => [.. _exits.Keys];

    private static void Taps(Playthrough game, params string[] controls)
    {
        foreach (var control in controls)
        {
            // The dialog opened by one tap gets this time before the next control is used.
            game.Run(0.6);
            game.Tap(control);
        }
    }

    private static void Lose(Playthrough game)
    {
        game.RunOutOfTime();
        // Closing the dialog can lead to the same route again, so it is closed until the route
        // changes, three times at most; a dialog that never goes away then fails the test instead
        // of hanging it.
        for (var tips = 0; tips < 3 && game.Route == "/GameOver/TimeOut"; tips++)
            Taps(game, "Close");
    }

    private static Playthrough InLevel(int level, HouseScript? script = null) => Playthrough.InLevel(level, new()
    {
        Profile = DialogPlays.Stocked,
        Prepare = () => Devices.Install<IAdPlugin>(new HouseAdPlugin { Script = script ?? HouseScript.Normal }),
    });

    private static Playthrough AfterCooldown(int level, HouseScript? script = null)
    {
        var game = InLevel(level, script);
        game.Run(4);
        // The cooldown of 75 seconds is skipped in one step, after four seconds of ordinary play.
        game.Host.Time.Advance(TimeSpan.FromSeconds(75));
        return game;
    }

    private static void AssertGoneOn(Playthrough game, string exit)
    {
        var (_, scene, route) = _exits[exit];
        // Scene and route must match together, because three of the ways out differ by their route
        // alone.
        game.RunUntil(() => (game.Scene, game.Route) == (scene, route), seconds: 3);
        game.Run(0.6);
        Assert.DoesNotContain(Overlay, game.Texts);
        // The strip belongs to the level scene and must be gone at home, whichever way the ad
        // ended.
        Assert.Equal(scene == "MainGame", game.CanTap("Strip"));
        // On the other routes of the level a dialog is open, so running time is expected on the
        // bare level alone.
        if (route == "/MainGame")
            Assert.Equal((false, 1), (game.Game!.IsPaused, Clock.TimeScale));
    }

    [Theory]
    [MemberData(nameof(Exits))]
    public void Every_way_out_of_a_level_goes_on_after_its_interstitial(string exit)
    {
        using var game = AfterCooldown(7);
        _exits[exit].Leave(game);
        game.RunUntil(() => game.Texts.Contains(Overlay), seconds: 1);
        var start = Clock.RealTime;
        game.RunUntil(() => !game.Texts.Contains(Overlay));
        Assert.Contains(AdNotice, game.Texts);
        // The overlay stands for 1 second. The tap below waits for the close button, which comes 2
        // seconds later, 3 after the start.
        Assert.Equal(1, Clock.RealTime - start, 0.1);
        game.Tap("CloseAd");
        Assert.Equal(3, Clock.RealTime - start, 0.15);
        AssertGoneOn(game, exit);
    }

    [Theory]
    [MemberData(nameof(Exits))]
    public void Every_way_out_of_a_level_goes_on_when_its_interstitial_fails_to_show(string exit)
    {
        using var game = AfterCooldown(7, HouseScript.ShowFails);
        _exits[exit].Leave(game);
        // The overlay has to be seen first. When the player stays in the level, the route at the
        // end is also the one at the start, so the last check could pass before the ad was even
        // tried.
        game.RunUntil(() => game.Texts.Contains(Overlay), seconds: 1);
        AssertGoneOn(game, exit);
    }

    [Theory]
    [MemberData(nameof(Exits))]
    public void Every_way_out_of_a_level_goes_on_when_its_interstitial_never_reports_its_close(string exit)
    {
        using var game = AfterCooldown(7, new HouseScript { NeverReportsClose = true });
        _exits[exit].Leave(game);
        // The plugin reports nothing after this tap, so the game has to notice by itself that the
        // ad is gone, within the 3 seconds that AssertGoneOn allows.
        game.Tap("CloseAd");
        AssertGoneOn(game, exit);
    }

    [Fact]
    public void A_winner_sees_one_interstitial_before_the_victory_screen()
    {
        using var game = AfterCooldown(7);
        new Robot(game) { SecondsPerTap = 0.3 }.Play();
        // The ad has been closed by the time the robot is done, and Claim is tapped only after
        // that.
        Assert.Single(game.Events, "interstitial_ad_closed");
        game.Tap("Claim");
        game.RunUntilScene("Home");
        game.Run(0.5);
        Assert.Equal((8, false), (game.Saved().MainGameLevel, game.CanTap("Strip")));
    }

    [Fact]
    public void Rewarded_ads_still_play_after_ads_were_removed()
    {
        using var game = Playthrough.AtHome(7, new() { Profile = DialogPlays.Stocked });
        // Ads are removed while the player is still at home, so the level is entered without them.
        AdvertiserRemover.RemoveAdsMarked();
        game.EnterLevel();
        game.RunOutOfTime();
        Taps(game, "ReviveForAd", "Continue");
        game.RunUntilRoute("/MainGame");
        Assert.False(game.CanTap("Strip"));
    }

    /// <summary>
    /// One condition is missing in each row: the level is too low, the cooldown is still running,
    /// or no ad has loaded.
    /// </summary>
    [Theory]
    [InlineData(6, true, true)]
    [InlineData(7, false, true)]
    [InlineData(7, true, false)]
    public void Without_an_interstitial_the_player_is_home_at_once(int level, bool cooledDown, bool fills)
    {
        var script = fills ? HouseScript.Normal : HouseScript.NoFill;
        using var game = cooledDown ? AfterCooldown(level, script) : InLevel(level, script);
        _exits["quitting"].Leave(game);
        game.Run(0.2);
        Assert.DoesNotContain(Overlay, game.Texts);
        AssertGoneOn(game, "quitting");
    }

    [Fact]
    public void A_rewarded_ad_stills_the_game_and_revives_only_when_it_was_watched()
    {
        using var game = InLevel(7);
        game.FillTheBar();
        // Taken before the first ad, so the comparison below covers both ads and the failed revive
        // between them.
        var secondsLeft = game.SecondsLeft();
        // CloseAd leaves the ad before its reward, so the toast appears and the level stays lost;
        // Continue, further down, is the way out that revives.
        Taps(game, "ReviveForAd", "CloseAd");
        game.RunUntil(() => game.Texts.Contains(NoAdToast), seconds: 1);
        Assert.Equal("/GameOver/OutOfBox", game.Route);

        game.Tap("ReviveForAd");
        game.Run(1);
        // The music is the one looping sound that is not over; Single fails if there is none or
        // more than one.
        var music = ((SilentAudio)Devices.Find<IAudio>()!).Started.Single(sound => sound is { Loop: true, IsOver: false });
        var position = music.Position;
        App.ReportFocus(false);
        game.Run(1);
        App.ReportFocus(true);
        game.Run(2.8);
        Assert.False(game.CanTap("Continue"));
        // Twenty seconds of waiting would show up in the music's position or in the level's time
        // if either went on behind the ad.
        game.Run(20);
        Assert.Equal((true, position, secondsLeft), (music.Paused, music.Position, game.SecondsLeft()));

        game.Tap("Continue");
        game.RunUntilRoute("/MainGame");
        game.Run(0.1);
        Assert.Equal((false, false), (game.Game!.IsFailed, music.Paused));
    }

    [Fact]
    public void Without_fill_a_rewarded_button_ends_in_its_toast_and_works_once_ads_are_back()
    {
        using var game = InLevel(7, HouseScript.NoFill);
        game.RunOutOfTime();
        game.Tap("ReviveForAd");
        var start = Clock.RealTime;
        game.RunUntil(() => game.Texts.Contains(NoAdToast));
        // Without an ad the button waits about 5 seconds for one before it gives up.
        Assert.Equal(5, Clock.RealTime - start, 0.2);

        HouseAdPlugin.Current!.Script = HouseScript.Normal;
        // Nobody asks for ads here: the caches have to fill again by themselves, within 70
        // seconds.
        game.RunUntil(
            () => AdCacheHolder.GetInstance(ADStyle.Reward).IsReady() && AdCacheHolder.GetInstance(ADStyle.Interstitial).IsReady(),
            seconds: 70);
        Taps(game, "ReviveForAd", "Continue");
        game.RunUntilRoute("/MainGame");
    }

    [Theory]
    [InlineData("/MainGame")]
    [InlineData("/Pause")]
    [InlineData("/QuitConfirm")]
    [InlineData("/RestartConfirm")]
    [InlineData("/Pause/SelectBoosters")]
    [InlineData("/GameOver/TimeOut")]
    [InlineData("/GameFail")]
    [InlineData("/LevelClear")]
    [InlineData("/PropsNotEnough/Magnifier")]
    [InlineData("/PowerPurchase")]
    [InlineData("/MarketPage")]
    [InlineData("/GameVictory?Level=22&Stars=60")]
    [InlineData("/PackUnlock?Level=5&NextLevel=6")]
    [InlineData("/PigBankSnap")]
    public void The_strip_covers_no_button_of_the_level_scene(string route)
    {
        using var game = InLevel(22);
        // The strip has to be there before the dialog opens, as its place is measured later.
        game.RunUntil(() => game.CanTap("Strip"));
        // The bare level is open already, so its own row pushes nothing.
        if (route != game.Route)
            Router.Current.Push(route);
        AssertClearOfTheStrip(game);
    }

    [Fact]
    public void The_strip_covers_no_button_of_the_store_that_a_revive_leads_to()
    {
        using var game = InLevel(22);
        // The first revive brings the player back into the level, where time can run out again;
        // the second attempt ends in the store.
        for (var revive = 0; revive < 2; revive++)
        {
            game.RunOutOfTime();
            game.Tap("ReviveForGold");
            game.Run(1);
        }

        Assert.Equal("/Store", game.Route);
        AssertClearOfTheStrip(game);
    }

    private static void AssertClearOfTheStrip(Playthrough game)
    {
        game.Run(2);
        var strip = Scenes.First<HouseBanner>()!.Strip;
        // The top edge is read while the strip is still shown. It is hidden afterwards because a
        // button beneath it could not be tapped, would be missing from Sight.Tappable and would go
        // unnoticed.
        var top = strip.Rect.OnScreen().Max.Y;
        Advertiser.Instance.HideBanner();

        // A button as high as the screen is a backdrop, which still takes the taps above the strip.
        var buttonsUnderTheStrip = Sight.Tappable.OfType<Button>()
            .Where(button => button.Rect.OnScreen() is var area && area.Min.Y < top && area.Size.Y < Screen.Height / 2f);
        Assert.Empty(buttonsUnderTheStrip.Select(Sight.Describe));
    }
}
