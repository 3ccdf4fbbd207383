/*
 * Decides when the component starts whether to open the wizard hat's route unasked. A synchronous
 * check uses up the request flag; only if it passes does a detached task wait out a delay and any
 * pending pop-ups, push the route and record the tip as shown.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Screens.Hats;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Game.Home.Entrances;

/// <summary>Explains the wizard hat once, to a player who starts the game at the hat's first level without having seen it.</summary>
public sealed class MagicHatEntranceController : Component
{
    private const float Delay = 0.5f;

    public required HomeView HomeView { get; set; }

    private static bool FollowsLoading => !SceneWatcher.Default.IsHomeFromMain;

    protected override void OnStart()
    {
        // Started before the hat's task, which waits until no pop is pending, so the two don't
        // open over each other.
        if (FollowsLoading)
            PopBundlePreference.StartPendingPop();
        if (NeedPushMagicHat())
            OnPushMagicHatOpen().Detach();
    }

    private static bool NeedPushMagicHat()
    {
        if (!UIPreferences.NeedTipWizardHat)
            return false;

        // Cleared before the remaining checks, so a request gets one try: a failed check, or a
        // paused home view later, uses it up.
        UIPreferences.NeedTipWizardHat = false;
        return !UIPreferences.WizardHatHasTip && !IsNotUnlocked();
    }

    /// <summary>
    /// Both levels have to match exactly, so a player already past the unlock level counts as not
    /// unlocked. A null player does too, since it never matches the pattern.
    /// </summary>
    private static bool IsNotUnlocked() =>
        Director.Instance.Store.Player is not { MainGameLevel: UnlockLevels.WizardHat, WizardHatLevel: 1 };

    private async Task OnPushMagicHatOpen()
    {
        await Wait.Seconds(Delay, Token);
        if (FollowsLoading)
            await Wait.While(() => PopBundlePreference.IsPendingForPop, Token);
        // Checked after the waits, because the view may have been paused meanwhile;
        // WizardHatHasTip then stays unset.
        if (!HomeView.IsPaused)
            PushMagicRaceOpen();
    }

    private static void PushMagicRaceOpen()
    {
        GetRouter().Push(WizardHatRoute.Location(1, WizardHatRoute.FromEntrance));
        UIPreferences.WizardHatHasTip = true;
    }

    private static IRouter GetRouter() => Router.Current;
}
