using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Boosters;

/// <summary>Levels with a chosen tile and chosen boosters.</summary>
internal static class BoosterPlays
{
    public const string NoTile = MagicTileConfig.NullTileName;

    public static Playthrough WithTile(string tile, int level = 7) =>
        Playthrough.InLevel(level, new() { Prepare = () => PreparedTiles.Force(level, tile), Profile = player => Equip(player, hat: 0) });

    /// <summary>Runs until the box is filled; the boosters are still to come.</summary>
    public static Playthrough BeforeBoosters(
        int level, string tile = NoTile, int hat = 0, bool magnet = false, bool stopwatch = false, Action? atHome = null)
    {
        var game = Playthrough.AtHome(level, new()
        {
            Prepare = () => PreparedTiles.Force(level, tile),
            Profile = player => Equip(player, hat),
        });
        if (magnet)
            BoosterMixin.Shared.UseMagnet();
        if (stopwatch)
            BoosterMixin.Shared.UseStopwatch();
        atHome?.Invoke();
        Playthrough.CutToLevel();
        game.RunUntil(() => game.Game?.Entities.Values.Any(item => item is not MagicEntity && item.Node.ActiveSelf) == true);
        return game;
    }

    /// <summary>Gives the hat of that many wins, and two of each prop, so that no offer of them interrupts the level.</summary>
    public static void Equip(Player player, int hat)
    {
        foreach (var item in (string[])[ItemNames.Magnet, ItemNames.Stopwatch, ItemNames.Magnifier, ItemNames.Agitator, ItemNames.BoxAdder])
            player.AddItem(item, 2);
        for (var win = 0; win < hat; win++)
            player.AddWizardHatLevel();
    }

    extension(Playthrough game)
    {
        public MagicEntity[] MagicItems => [.. game.Game!.Entities.Values.OfType<MagicEntity>()];

        /// <summary>Items that are out of play, and yet are shown on the screen.</summary>
        public NormalEntity[] Ghosts =>
        [
            .. game.Game!.Entities.Values.OfType<NormalEntity>().Where(item => !item.IsMatchable && item.Node.ActiveSelf
                && Cameras.Main!.Lens.Sees(item.Node.Require<MeshRenderer>().Bounds)),
        ];

        public void RunUntilStarted() => game.RunUntil(() => game.Game!.IsStarted);

        /// <summary>Collects a set of magic items, and runs until their skill begins to show.</summary>
        public void MergeTile()
        {
            var merges = StagePlays.Record<MergeEndMessage>();
            game.Collect(game.MagicItems.Where(item => item.IsCollectable).ByKind().First().Take(3));
            game.RunUntil(() => merges.Exists(merge => merge.Entity is MagicEntity));
        }
    }
}
