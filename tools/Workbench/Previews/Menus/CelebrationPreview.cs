/*
 * Replays the way home after a win until the wanted celebration appears. A profile is written, the
 * game runs to the home scene, and the win's stars and triples are brought home there. The host
 * then steps, answering prompts on the way, until the celebration's template is loaded.
 */
using Vantrel.Content.Views.Home.Celebrations;
using Vantrel.Game;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>
/// The home screen after a win that brings the named celebration, from the moment that its template is loaded.
/// "--level N" is the level won, "--stars N" and "--triples N" what it brought, and "--items A,B" what a chest holds.
/// </summary>
internal sealed class CelebrationPreview : Preview
{
    /// <summary>
    /// What each win needs by default. The stars come on top of the 380 written into the profile:
    /// 240 make 620, while 900 make 1280. Options can override each of the three numbers.
    /// </summary>
    private static readonly Dictionary<string, (int Level, int Stars, int Triples)> _wins = new()
    {
        [CelebrationCatalog.Stars] = (14, 240, 0),
        [CelebrationCatalog.LevelChest] = (14, 0, 0),
        [CelebrationCatalog.PackUnlock] = (14, 0, 0),
        [CelebrationCatalog.PigBank] = (14, 240, 60),
        [CelebrationCatalog.PigBankOpen] = (14, 60, 60),
        [CelebrationCatalog.RaceProgress] = (24, 60, 0),
        [CelebrationCatalog.StarsOpen] = (14, 900, 0),
        [CelebrationCatalog.LevelOpen] = (10, 60, 0),
        [CelebrationCatalog.NewChest] = (10, 900, 0),
        [CelebrationCatalog.PackOpen] = (10, 60, 0),
        [CelebrationCatalog.PackScene] = (10, 60, 0),
    };

    protected override IEnumerable<string> Addresses => _wins.Keys;

    public override void Open(Studio studio)
    {
        var win = _wins[studio.Address];
        var options = studio.Options;
        PreparedProfile.Write(options.Level(win.Level), player => player.AddStarProgress(380, removeLastValue: false));
        studio.StartGame(StartupHooks.FirstScene);
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.Home);
        // The race has to be running before the win is brought home, so that the win can count for
        // it.
        if (studio.Address == CelebrationCatalog.RaceProgress)
            Director.Instance.Store.MagicRaceConductor.StartNewRace();

        PreparedWin.ComeHome(options.Whole("stars", win.Stars), options.Whole("triples", win.Triples));
        if (options.Text("items") is { } items)
            FillChests(items.Split(','));
        RunUntilLoaded(studio, Assets.NameOf(studio.Address));
    }

    private static void FillChests(string[] items)
    {
        var player = Director.Instance.Store.Player;
        // A player may lack either chest, and a missing one is skipped. Coins and power come as
        // 30, other items as one.
        foreach (var chest in (ChestRewardData?[])[player.StarChestRewardData, player.LevelChestRewardData])
            chest?.ChestItems = [.. items.Select(item => new Items.Reward(item, item is ItemNames.GoldCoins or ItemNames.Power ? 30 : 1))];
    }

    private static void RunUntilLoaded(Studio studio, string template) => studio.Host.StepUntil(() =>
    {
        // The check also moves the game on: each time the template isn't there yet, one prompt is
        // answered. Once it is loaded the check returns first, so no prompt is answered over the
        // picture.
        if (Scenes.All<ShareDependencyScope>().Exists(loaded => loaded.Node.Name == template))
            return true;

        Prompts.AnswerOne();
        return false;
    });
}
