using Vantrel.Content.Views.InLevel;
using Vantrel.Game;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Playtest;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>
/// A booster, the reveal, the hint or a skill in the real level, from the moment at which it begins. "--level N" chooses the level,
/// "--hat N" the hat's level, and "--tile NAME" what the reveal shows.
/// </summary>
internal sealed class BoosterPreview : Preview
{
    private const string Folder = "Shows/";
    private const int UsualLevel = 34;

    private static readonly string[] _openings = ["Saucer", "Stopwatch", "WizardHat", "SlotMachine"];

    protected override IEnumerable<string> Addresses =>
        ((string[])[.. _openings, "Hint", .. SlotMachineView.Symbols]).Select(name => Folder + name);

    public override void Open(Studio studio)
    {
        var show = Assets.NameOf(studio.Address);
        var isSkill = SlotMachineView.Symbols.Contains(show);
        var scene = EnterLevel(studio, show, isSkill ? show : studio.Options.Text("tile") ?? MagicNames.Lightning);
        studio.Seconds = 3;
        if (_openings.Contains(show))
        {
            studio.Host.StepUntil(() => (Scenes.Find(show) ?? Scenes.First<SlotMachineBehaviour>()?.Node) is { ActiveInHierarchy: true });
            return;
        }

        studio.Host.StepUntil(() => scene.Game is { IsStarted: true });
        if (isSkill)
            MergeTile(studio, scene.Game!);
        else
            studio.Seconds = 3.5f;
    }

    private static PlayConnector EnterLevel(Studio studio, string show, string tile)
    {
        var level = studio.Options.Level(UsualLevel);
        var hat = show == "WizardHat" ? studio.Options.Whole("hat", 3) : 0;
        PreparedTiles.Force(level, tile);
        PreparedProfile.Write(level, player => Equip(player, hat));
        studio.StartGame(StartupHooks.FirstScene);
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.Home);
        if (show == "Saucer")
            BoosterMixin.Shared.UseMagnet();
        if (show == "Stopwatch")
            BoosterMixin.Shared.UseStopwatch();
        Playthrough.CutToLevel();
        studio.Host.StepUntil(() => Scenes.Active.Address == SceneKeys.MainGame);
        return Scenes.First<PlayConnector>()!;
    }

    private static void Equip(Player player, int hatLevel)
    {
        // A player who lacks a prop would be offered a pack of it as the level starts.
        foreach (var item in Game.Model.Profile.Items.RewardItemDictionary.Keys)
            player.AddItem(item, 3);
        for (var win = 0; win < hatLevel; win++)
            player.AddWizardHatLevel();
    }

    /// <summary>A few odd items go into the bar first, so that the broom has something to sweep.</summary>
    private static void MergeTile(Studio studio, IGame game)
    {
        var odd = game.Collectables().Where(item => item is not MagicEntity).DistinctBy(item => item.Identifier).Take(3);
        foreach (var item in odd.Concat(game.Collectables().OfType<MagicEntity>()))
        {
            studio.Host.Step(0.3);
            game.Collect(item);
        }

        var hasMerged = false;
        using (Broker.Default.Subscribe<MergeEndMessage>(_ => hasMerged = true))
            studio.Host.StepUntil(() => hasMerged);
    }
}
