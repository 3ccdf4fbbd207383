using Vantrel.Game.Core.State;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Playtest;

/// <summary>Equips a play with every booster that acts before the first tap.</summary>
public static class PreparedBoosters
{
    private static readonly string[] _tiles =
        [MagicNames.Lightning, MagicNames.Fire, MagicNames.FrozenTime, MagicNames.BoxAdder, MagicNames.BoxCleaner, MagicNames.Wind];

    /// <summary>The full hat, the magnet, the stopwatch and one of the tiles, which take turns from seed to seed.</summary>
    public static PlaytestOptions WithAllBoosters(this PlaytestOptions options, int level) => options with
    {
        Profile = options.Profile + Equip,
        Prepare = options.Prepare + (() => Choose(level, _tiles[options.Seed % _tiles.Length])),
    };

    private static void Equip(Player player)
    {
        player.AddItem(ItemNames.Magnet, 1);
        player.AddItem(ItemNames.Stopwatch, 1);
        for (var win = 0; win < Player.HighestWizardHatLevel; win++)
            player.AddWizardHatLevel();
    }

    private static void Choose(int level, string tile)
    {
        PreparedTiles.Force(level, tile);
        BoosterMixin.Shared.UseMagnet();
        BoosterMixin.Shared.UseStopwatch();
    }
}
