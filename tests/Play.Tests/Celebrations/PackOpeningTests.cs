using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Celebrations.Homecoming;

namespace Vantrel.Play.Tests.Celebrations;

public sealed class PackOpeningTests
{
    [Fact]
    public void Every_pack_of_a_run_shows_its_own_models_and_leaves_an_empty_bar()
    {
        using var game = After(10);
        foreach (var (pack, nextLevel) in ((int, int)[])[(4, 20), (5, 30)])
        {
            Unwrap(game);
            game.RunUntil(() => PackModels.Length == 8);
            Assert.Equal(Database.Resolve<EntityData>().QueryByPack(pack).Select(kind => Assets.NameOf(kind.EntityAsset)), PackModels);
            Assert.Contains(Scenery.Current.Compose().Steps.ToArray(), step => step.Layer is { Target: not null, Draws.Count: 8 });

            game.SeeCelebrationsOut();
            Assert.Equal(0, PackBar);
            Assert.Contains($"Lv.{nextLevel}", game.Texts);
            Assert.False(Scenes.IsLoaded(CelebrationCatalog.PackScene));

            while (game.Player.MainGameLevel < nextLevel)
                game.Player.AddMainGameLevel();
            PreparedWin.ComeHome();
        }
    }

    [Fact]
    public void Hasty_taps_skip_the_last_pack_and_its_bar_goes_away()
    {
        using var game = After(90, beforeWin: () => UIPreferences.MagicRaceRefused = true);
        Unwrap(game);
        for (var taps = 0; taps < 20; taps++)
            game.TapAt(Screen.Size / 2);
        game.SeeCelebrationsOut();

        game.AssertHomeAnswers();
        Assert.DoesNotContain(game.Texts, text => text.StartsWith("Lv."));
        Assert.False(Scenes.First<PackOpenCongratulationController>()!.Image.Node.ActiveInHierarchy);
    }

    private static void Unwrap(Playthrough game)
    {
        game.Tap("Stage/Chest");
        game.Tap("Claim");
        game.Tap("TapToOpen");
    }
}
