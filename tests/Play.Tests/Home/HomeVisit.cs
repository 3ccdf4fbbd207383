using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Shop.Markets;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Home;

/// <summary>Steps that the plays on the home screen share.</summary>
internal static class HomeVisit
{
    public static Playthrough Begin(int level = 2, Action<Player>? profile = null) =>
        Begin(level, new PlaytestOptions { Profile = profile });

    /// <summary>The home screen, loaded a second time so that no offer pops up, once its entry animation is over.</summary>
    public static Playthrough Begin(int level, PlaytestOptions options)
    {
        var game = Playthrough.AtHome(level, options);
        UIPreferences.MagicRaceRefused = true;
        Scenes.LoadNow(SceneKeys.Home);
        game.Run(1);
        return game;
    }

    public static void OpenLevelStart(this Playthrough game)
    {
        game.Tap("Play");
        game.RunUntilRoute("/Home/SelectBoosters");
    }

    public static void RunUntilLevelStarts(this Playthrough game) => game.RunUntil(() => game.Game is { IsStarted: true });

    /// <summary>Collects what the level-start screen publishes.</summary>
    public static List<GameUI.Play> WatchPlays()
    {
        List<GameUI.Play> plays = [];
        Broker.Default.Subscribe<GameUI.Play>(plays.Add);
        return plays;
    }

    /// <summary>Keeps the packs of saucers and stopwatches from being offered today.</summary>
    public static void WithoutValuePacks()
    {
        PopBundlePreference.MarkValuePackedShown(BoosterKind.Magnet.PackType);
        PopBundlePreference.MarkValuePackedShown(BoosterKind.Stopwatch.PackType);
    }
}
