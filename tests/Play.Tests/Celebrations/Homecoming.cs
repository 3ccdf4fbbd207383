/*
 * Gives the celebration tests their common start and their view of the home screen. The bars,
 * templates and models are looked up in the loaded scenes at each access, so a value read before
 * Run or Tap says nothing about the state after it. After builds the state in a fixed order:
 * profile, home visit, beforeWin, win, and then a short run.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.PackItems;
using Vantrel.Play.Tests.Home;
using Vantrel.Playtest;
using Reward = Vantrel.Game.Model.Profile.Items.Reward;

namespace Vantrel.Play.Tests.Celebrations;

/// <summary>What the plays of the celebrations look at.</summary>
internal static class Homecoming
{
    public const string LevelStart = NextLevelPanelController.Route;

    public static float StarRing => Bar("Entrance-Chest-Star");

    public static float LevelRing => Bar("Entrance-Chest-Level");

    public static float PackBar => Bar("Pack");

    public static float PigRing => Bar("Entrance-Pig");

    /// <summary>The names of the celebrations' templates that exist.</summary>
    public static string[] Templates => [.. Scenes.All<ShareDependencyScope>().Select(scope => scope.Node.Name)];

    /// <summary>
    /// Lists the models in the order of the active holders. It throws while no PackStage is loaded,
    /// so open the pack first.
    /// </summary>
    public static string[] PackModels =>
    [
        .. Scenes.First<PackStage>()!.Holders
            .Where(holder => holder.ActiveSelf)
            .SelectMany(holder => holder.Children)
            .Select(model => model.Name),
    ];

    /// <summary>Comes home from winning that level, and runs until just before the first fill.</summary>
    public static Playthrough After(int level, int stars = 60, int triples = 0, Action<Player>? profile = null, Action? beforeWin = null)
    {
        var game = HomeVisit.Begin(level, profile);
        // Cleared before beforeWin runs, so that the race can be offered by default and a test can
        // still set the refusal again.
        UIPreferences.MagicRaceRefused = false;
        beforeWin?.Invoke();
        PreparedWin.ComeHome(stars, triples);
        // Tests that compare old and new bar values depend on this length: a longer run would
        // reach the first fill.
        game.Run(0.9);
        return game;
    }

    /// <summary>Replaces what the level chest was granted, before it is opened.</summary>
    public static void ShowInLevelChest(this Playthrough game, params Reward[] rewards) =>
        game.Player.LevelChestRewardData!.ChestItems = [.. rewards];

    public static void AssertHomeAnswers(this Playthrough game)
    {
        // Waits first, so that a screen which opens late or a template which stays behind is
        // caught.
        game.Run(3.1);
        Assert.Equal("/Home", game.Route);
        Assert.True(game.CanTap("Play"), game.ToString());
        Assert.Empty(Templates);
    }

    public static int Gold(this Playthrough game) => game.Player.QueryItemCount(ItemNames.GoldCoins);

    /// <summary>
    /// The slashes make the holder match a whole part of the path, and Single throws unless exactly
    /// one bar does. Rounding to three places lets tests compare with plain values such as 0.38f.
    /// </summary>
    private static float Bar(string holder) =>
        MathF.Round(Scenes.All<ProgressBar>().Single(bar => bar.Node.Path.Contains($"/{holder}/", StringComparison.Ordinal)).Progress, 3);
}
