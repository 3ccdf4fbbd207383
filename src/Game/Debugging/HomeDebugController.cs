/*
 * Turns NextLevel and Redefinition messages into profile changes. Both handlers change
 * Store.Player, commit it, and then pass the resulting level to the ReactStore player. A win also
 * advances the magic race, which has a commit of its own; a jump leaves the race and the wizard
 * hat alone.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Debugging.Ball;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging;

/// <summary>Writes the debug ball's level jumps into the profile while the home screen is shown.</summary>
public sealed class HomeDebugController : Component
{
    private static Store Store => Director.Instance.Store;

    private static ReactStore.Player Shown => ReactStore.Store.Instance.Player;

    protected override void OnStart()
    {
        Broker.Default.Subscribe<NextLevel>(_ => WinLevel()).AddTo(this);
        Broker.Default.Subscribe<Debug.Redefinition>(jump => JumpTo(jump.Level)).AddTo(this);
    }

    private static void WinLevel()
    {
        var player = Store.Player;
        player.AddMainGameLevel();
        // Tested after the level has been raised, so the win that reaches the unlock level already
        // counts for the wizard hat.
        if (player.MainGameLevel >= UnlockLevels.WizardHat)
        {
            player.AddWizardHatLevel();
            Shown.WizardLevel = player.WizardHatLevel;
            Log.Info($"WizardHatStreak={player.WizardHatLevel} 连胜场数={player.WizardHatStreak}");
        }
        Store.CommitPlayer();
        Store.MagicRaceConductor.AddPlayerCompletedLevel();
        Store.CommitMagicRace();
        Shown.SetMainLevel(player.MainGameLevel);
    }

    private static void JumpTo(int level)
    {
        Store.Player.OverwriteMainGameLevel(level);
        Store.CommitPlayer();
        // Reads the level back from the profile, so the display follows what was stored and not
        // what was asked for.
        Shown.SetMainLevel(Store.Player.MainGameLevel);
    }
}
