/*
 * Builds the standings from the route's query on entry, puts the racers at their earlier counts,
 * and lets the enter animation run them to the present ones. The same standings decide where OK
 * leads: an eliminated player gets a new offer, one from home the level start, and one from a
 * celebration either the reward, if finished, or the way back. Time, round and the player's final
 * rank come from the channel instead.
 */
using R3;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Events.Race.Logics;
using static Vantrel.Game.Events.Race.Logics.MagicRaceRoutes;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>The page that shows how the race has moved since the last look, and leads on to whatever comes next.</summary>
public sealed class MagicRaceProgress : MagicRacePanel
{
    private RaceStandings _standings = new([]);

    public required Text TimerText { get; set; }

    public RaceTrack RaceTrack { get; set; } = null!;

    public Group Tips { get; set; } = null!;

    protected override Group Hint => Tips;

    /// <summary>
    /// A player who has reached the target is not eliminated, even when time has run out. The time
    /// is checked anew at each call, so the answer can change while the page is open.
    /// </summary>
    private bool IsEliminated => !_standings.IsCompleted && (MagicRaceChannel.IsTimeOut || _standings.IsRankOut);

    protected override void OnEnterQuery()
    {
        TrackRound("mr_progress_pv");
        // Has to come before ShowPrevious and IsEliminated, which would otherwise see an empty
        // race.
        _standings = new RaceStandings(Route.Query);
        if (Route.Query.TryGetInt("PackChestTo", out var packChestTo))
            Log.Info($"packChestTo {packChestTo},PackChestEnd{Route.Query.GetInt("PackChestEnd")}");

        RaceTrack.ShowPrevious(_standings);
        MagicRaceChannel.RemainingTime.Select(MagicRaceChannel.FormatTime).SubscribeToText(TimerText).AddTo(this);
        if (IsEliminated)
        {
            // Time-out is the reported reason when both hold.
            var reason = MagicRaceChannel.IsTimeOut ? RaceTimeOut.TimeOut : RaceTimeOut.RankOut;
            RaceTimeOut.TrackRaceLose(MagicRaceChannel.Round, MagicRaceChannel.PlayerRank.Value, reason);
        }
    }

    protected override Tween DoEnterAnimation()
    {
        Tips.Node.SetActive(false);
        // DoAdvance sets up medals and chests at once, while the sequence is being built; only the
        // motion waits for the panel's own entrance.
        return Tweens.Sequence().Append(base.DoEnterAnimation()).Append(RaceTrack.DoAdvance(_standings));
    }

    [Audio("Boo")]
    public void OnTipsClick() => Aspect.Run(this, Tips.Node.ActiveSelf ? () => Tips.Node.SetActive(false) : ShowHint);

    /// <summary>Swallows a click on the tips, so that it does not close them.</summary>
    [Audio("Boo")]
    public void OnTipsContentClick() => Aspect.Run(this, static () => { });

    [Audio("Boo")]
    public void OnOkClick() => Aspect.Run(this, () =>
    {
        if (OpenedFrom is not (FromHome or FromCelebration))
            return;

        // Checked before the opener is told apart, so an eliminated player gets the offer from
        // home too.
        if (IsEliminated)
            Router.Replace(Offer(OpenedFrom, MagicRaceOpen.PityDescription, Route.Query));
        else if (OpenedFrom == FromHome)
            GoToLevelStart();
        else if (_standings.IsCompleted)
            Claim();
        else
            ReturnToCelebration();
    });

    [Audio("Boo")]
    public void OnClaimClick() => Aspect.Run(this, () =>
    {
        if (OpenedFrom != FromHome && _standings.IsCompleted)
            Claim();
    });

    private void Claim()
    {
        // Input goes off before the route changes, so that a second click does not ask for the
        // reward again.
        DisableInteract();
        Router.Replace(Reward(MagicRaceChannel.PlayerRank.Value));
    }

    protected override void OnMock()
    {
        var query = Core.Routing.Router.CreateQuery((RaceTarget, 15), ("RemainingTime", "05:00:00"));
        query.AddStringArray(RacerNames, ["p1", "r1", "r2", "r3", "r4"]);
        query.AddArray(PreviousRacerRanks, [1, 15, 3, 4, 5]);
        // With a target of 15, the player and rows 3 and 4 finish now, row 1 had finished before,
        // and row 2 stops at 14.
        query.AddArray(CurrentRacerRanks, [15, 15, 14, 15, 15]);
        Route = (Route.Path, query);
        OnRouteEnterAsync().Detach();
    }
}
