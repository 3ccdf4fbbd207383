using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Playtest;

/// <summary>Writes the files of a player who has already won the levels before a given one.</summary>
public static class PreparedProfile
{
    public static void Write(int level, Action<Player>? change = null)
    {
        var store = Director.Instance.Store;
        var player = store.Player;

        // The game marks a new profile's chests as migrated at its first start. Without the mark it would take this profile for an
        // older version's, and pay its level chests out.
        player.LevelChest.MigrateState = player.StarChest.MigrateState = true;
        while (player.MainGameLevel < level)
        {
            GameMixin.CheckPackUnlock(player, player.MainGameLevel);
            player.AddMainGameLevel();
        }

        OpenEarnedChests(player);
        change?.Invoke(player);
        store.AppUsage.AppOpen();
        store.Commit();
        Startup.Add(Phase.AfterSceneLoad, () => D.Resolve<IPrivacy>()!.PrivacyIsRefused = false);
    }

    private static void OpenEarnedChests(Player player)
    {
        while (player.PackChest.Unlock())
        {
        }

        // Level chests come after every few levels, counted from the profile's starting point.
        var chest = player.LevelChest;
        chest.UnlockedValue = 1;
        while (chest.Unlock())
            chest.UnlockRequired = ChestRules.PointsForNextLevelChest(chest);
    }
}
