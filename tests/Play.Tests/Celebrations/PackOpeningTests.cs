/*
 * Opens packs after wins and checks their models, their loading and what is left of the bar.
 * Unwrap makes the taps from the level chest to the open pack, and ToysOf gives the expected
 * models from the catalogue, in the order in which they must appear. RiseTo sets up the level at
 * which a later pack is due. One test starts inside a level, because a new pack's toys must
 * already be made when the level is won.
 */
using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Screens.PackItems;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Celebrations.Homecoming;

namespace Vantrel.Play.Tests.Celebrations;

public sealed class PackOpeningTests
{
    [Fact]
    public void Every_pack_of_a_run_shows_its_own_models_and_leaves_an_empty_bar()
    {
        using var game = After(10);
        // The win of level 10 opens pack 4 and makes 20 the next goal; the win of level 20 opens
        // pack 5 and makes it 30.
        foreach (var (pack, nextLevel) in ((int, int)[])[(4, 20), (5, 30)])
        {
            Unwrap(game);
            // The models arrive one after another, so their names are compared once eight are
            // there.
            game.RunUntil(() => PackModels.Length == 8);
            Assert.Equal(ToysOf(pack), PackModels);
            // The pack is drawn into a target of its own, with one draw for each of the eight
            // models.
            Assert.Contains(Scenery.Current.Compose().Steps.ToArray(), step => step.Layer is { Target: not null, Draws.Count: 8 });

            game.SeeCelebrationsOut();
            Assert.Equal(0, PackBar);
            Assert.Contains($"Lv.{nextLevel}", game.Texts);
            Assert.False(Scenes.IsLoaded(CelebrationCatalog.PackScene));

            // The level has to be raised before the win is prepared, since the win is credited to
            // the current level.
            RiseTo(nextLevel);
            PreparedWin.ComeHome();
        }
    }

    [Fact]
    public void Hasty_taps_skip_the_last_pack_and_its_bar_goes_away()
    {
        using var game = After(90, beforeWin: static () =>
        {
            UIPreferences.MagicRaceRefused = true;
            // The highest level that unpacks anything leaves no further goal, so the bar and its
            // label must go. The race is refused to keep its offer out of the way.
            RiseTo(Database.Resolve<LevelData>().QueryAllUnpackLevels().Max());
        });
        Unwrap(game);
        for (var taps = 0; taps < 20; taps++)
            game.TapAt(Screen.Size / 2);
        game.SeeCelebrationsOut();

        game.AssertHomeAnswers();
        Assert.DoesNotContain(game.Texts, text => text.StartsWith("Lv."));
        Assert.False(Scenes.First<PackOpenCongratulationController>()!.Image.Node.ActiveInHierarchy);
    }

    [Fact]
    public void A_new_packs_toys_are_made_once_its_level_is_won()
    {
        using var game = Playthrough.InLevel(10);
        List<string> made = [];
        foreach (var toy in ToysOf(4))
        {
            // Replaces the toy's template by one that notes when it is made. The task is complete
            // at once, so the list shows the order of the requests, and a toy made twice would
            // appear twice.
            Assets.RegisterTemplate($"CloseUps/{toy}", static _ => { }, () =>
            {
                made.Add(toy);
                return Task.CompletedTask;
            });
        }

        new Robot(game) { SecondsPerTap = 0.3 }.Play();
        Assert.Equal(ToysOf(4), made);
    }

    [Fact]
    public void No_toy_of_a_new_pack_waits_for_those_after_it()
    {
        using var game = After(10);
        game.Tap("Stage/Chest");
        game.Tap("Claim");
        // Stops as soon as the first holder has its model. If the models were put up together, the
        // last holder would be filled by then too.
        game.RunUntil(() => Scenes.First<PackStage>() is { } stage && stage.Holders[0].ChildCount > 0);
        Assert.Equal(0, Scenes.First<PackStage>()!.Holders[^1].ChildCount);
    }

    private static IEnumerable<string> ToysOf(int pack) =>
        Database.Resolve<EntityData>().QueryByPack(pack).Select(kind => Assets.NameOf(kind.EntityAsset));

    /// <summary>
    /// Only raises the level; a player who is already there or beyond is left alone.
    /// </summary>
    private static void RiseTo(int level)
    {
        var player = Director.Instance.Store.Player;
        while (player.MainGameLevel < level)
            player.AddMainGameLevel();
    }

    private static void Unwrap(Playthrough game)
    {
        game.Tap("Stage/Chest");
        game.Tap("Claim");
        game.Tap("TapToOpen");
    }
}
