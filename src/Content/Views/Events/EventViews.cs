/*
 * Registers the templates of the race and piggy bank screens by address, along with the command
 * that the race rewards share. The builders run only when a template is used.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Events.Race.Logics;

namespace Vantrel.Content.Views.Events;

/// <summary>The screens of the race and the piggy bank.</summary>
public static class EventViews
{
    /// <summary>
    /// Looked up at each use, so Register must have run before the first one.
    /// </summary>
    internal static ScriptableCommand RaceBonus => Assets.Require<ScriptableCommand>(MagicRaceController.RewardsCommandAddress);

    public static void Register()
    {
        Assets.Register(MagicRaceController.RewardsCommandAddress, () => new ScriptableCommand());
        Assets.RegisterTemplate("Views/MagicRace/Open", RaceDialogs.BuildOffer);
        Assets.RegisterTemplate("Views/MagicRace/Progress", RaceDialogs.BuildProgress);
        // The last part of the address is the rank, and each address passes its own rank to the
        // one shared builder.
        Assets.RegisterTemplate("Views/MagicRace/Reward/1", root => RaceRewardScreen.Build(root, rank: 1));
        Assets.RegisterTemplate("Views/MagicRace/Reward/2", root => RaceRewardScreen.Build(root, rank: 2));
        Assets.RegisterTemplate("Views/MagicRace/Reward/3", root => RaceRewardScreen.Build(root, rank: 3));
        Assets.RegisterTemplate("Views/PigBankDialog", PigDialogs.BuildDialog);
        Assets.RegisterTemplate("Views/PigBankDialogSnap", PigDialogs.BuildWindow);
    }
}
