/*
 * Opens one of two race screens from the home screen, the offer of a new race or the progress of a
 * joined one, by pushing a route. An unprompted opening has to pass a chain of conditions first,
 * while a tap looks only at the channel's race state. Nothing is remembered between calls: state,
 * level and router are looked up anew each time.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using static Vantrel.Game.Events.Race.Logics.MagicRaceRoutes;

namespace Vantrel.Game.Events.Race.Entrance;

/// <summary>Opens the race from the home screen: at a tap on its button, and by itself for a player who has yet to be asked.</summary>
public sealed class MagicRaceEntranceController : Component
{
    public required MagicRaceChannel MagicRaceChannel { get; set; }

    public required View HomeView { get; set; }

    public required BoolReference IsSceneLeaving { get; set; }

    public void OnPushMagicRaceOpen()
    {
        if (NeedPushMagicRace())
            PushMagicRaceOpen();
    }

    public bool NeedPushMagicRace() =>
        !UIPreferences.MagicRaceRefused && !IsNotActivated() && !IsNotUnlocked()
        && !HomeView.IsPaused && !IsSceneLeaving.Value && IsNotJoin();

    /// <summary>
    /// A tap skips the checks above, so a player for whom MagicRaceRefused is set can still reach
    /// the offer this way.
    /// </summary>
    [Audio("Boo")]
    public void OnMagicRaceClick() => Aspect.Run(this, IsNotJoin() ? PushMagicRaceOpen : PushMagicRaceProgress);

    private static void PushMagicRaceOpen() =>
        GetRouter().Push(Offer(FromHome, MagicRaceOpen.FirstDescription, Router.CreateQuery(("NextLevel", GetPlayer().MainGameLevel))));

    /// <summary>
    /// The path becomes /Home/MagicRace/Progress, whose guard refuses entry while no race is saved.
    /// </summary>
    private static void PushMagicRaceProgress() => GetRouter().Push(Progress(FromHome));

    private bool IsNotActivated() => !MagicRaceChannel.IsActivated.Value;

    private static bool IsNotUnlocked() => !MagicRaceUnlock.IsMagicRaceUnlocked(GetPlayer().MainGameLevel);

    private bool IsNotJoin() => MagicRaceChannel.RaceState.Value == RaceState.NoJoin;

    private static Player GetPlayer() => Director.Instance.Store.Player;

    private static IRouter GetRouter() => Router.Current;
}
