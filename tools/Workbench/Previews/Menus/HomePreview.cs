/*
 * Starts the game with a made-up player, brings it home and opens the dialog that the address
 * names. Start is also used by the event preview. It writes the player's profile before the game
 * starts, but sets the managers' state only once the home scene is active, since they belong to
 * the running game. With "--data" the profile and events are left alone, while the lives are still
 * set.
 */
using Vantrel.Game;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Playtest;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>
/// The home scene, reached through loading, and the dialogs over it. "--level N", "--gold N", "--props N", "--hat N",
/// "--lives N", "--unlimited SECONDS", "--name TEXT", "--coins N" (the pig's), "--race 0" and "--ads-offer 1" change the made-up player.
/// </summary>
internal sealed class HomePreview : Preview
{
    private const string WithHat = "Views/SelectBoosters/WizardHat";
    private const string Plain = "Views/SelectBoosters";

    protected override IEnumerable<string> Addresses =>
    [
        SceneKeys.Home, "Views/Home", Plain, WithHat, "Views/SelectBoosters/Fail", "Views/Settings", "Views/NickName",
        "Views/PowerPurchase", "Views/Instructions/WizardHat", "Views/Instructions/WizardHat1",
    ];

    public override void Open(Studio studio)
    {
        // The wizard hat's address starts at level 32 and the others at 26, unless "--level" is
        // given.
        Start(studio, studio.Address == WithHat ? 32 : 26);
        if (studio.Address is not (SceneKeys.Home or "Views/Home"))
            OpenDialog(studio);
    }

    public static void Start(Studio studio, int level)
    {
        var options = studio.Options;
        if (!options.Has("data"))
            PreparedProfile.Write(options.Level(level), player => MakeUp(player, options));
        studio.StartGame(StartupHooks.FirstScene);
        // Loading is awaited first, so that home counts only when reached through it.
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.Loading);
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.Home);
        if (!options.Has("data"))
            MakeUpEvents(options);

        // As after a level, so that no offer pops up over the picture.
        Scenes.LoadNow(SceneKeys.Home);
        // The dialog for buying power starts with 2 lives, the other pictures with 5.
        PowerManager.Instance.Power = options.Whole("lives", studio.Address == "Views/PowerPurchase" ? 2 : 5);
        PowerManager.Instance.AddUnlimitedDuration(options.Whole("unlimited", 0));
    }

    private static void MakeUp(Player player, Arguments options)
    {
        player.NickName = options.Text("name") ?? player.NickName;
        // Only the difference is added, so the player ends with exactly the wanted gold: one who
        // has 100 gets 1150 to reach 1250. The props below are added to whatever is there.
        player.AddItem(ItemNames.GoldCoins, options.Whole("gold", 1250) - player.QueryItemCount(ItemNames.GoldCoins));
        player.AddItem(ItemNames.Magnet, options.Whole("props", 3));
        player.AddItem(ItemNames.Stopwatch, options.Whole("props", 3));
        player.AddStarProgress(720, removeLastValue: false);
        // The hat grows by one level a call, so it takes one call for each level wanted.
        for (var wins = options.Whole("hat", 2); wins > 0; wins--)
            player.AddWizardHatLevel();
    }

    private static void MakeUpEvents(Arguments options)
    {
        PigBankManager.Default.Progress = options.Whole("coins", 260);
        PigBankManager.Default.IncrementAmount = 60;
        UIPreferences.MagicRaceRefused = true;
        if (options.Whole("ads-offer", 0) == 1)
            AdvertiserRemover.StartCountdown();
        if (options.Whole("race", 1) == 1)
            Director.Instance.Store.MagicRaceConductor.StartNewRace();
    }

    private static void OpenDialog(Studio studio)
    {
        studio.Host.Step(1);
        // Both booster addresses share the game's own route and differ by the level set in Start.
        // Addresses without a case of their own go through "/Preview".
        var path = studio.Address switch
        {
            Plain or WithHat => "/Home/SelectBoosters",
            "Views/Settings" => "/Settings",
            _ => "/Preview",
        };
        var player = Director.Instance.Store.Player;
        // Points "/Preview" at the asked view, and has to be added before the push below.
        Router.Current.AddRoute(new RouteRecord("/Preview", studio.Address));
        Router.Current.Push((path, Router.CreateQuery(("NextLevel", player.MainGameLevel), ("Level", studio.Options.Whole("hat", 2)))));
    }
}
