/*
 * Registers the offer, progress and reward routes and does the race's work in their guards.
 * Entering the progress page records the standings, advances and commits the race, then records
 * them again, so that the page has a before and an after. It also starts a time-out watch, which
 * leaving the page stops. The reward guard looks up the prize for a place and binds its bonuses to
 * the command it was given.
 */
using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;
using static Vantrel.Game.Events.Race.Logics.MagicRaceRoutes;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>Owns the three routes of the race. Their guards move the race on and write what the screens show into the query.</summary>
public sealed class MagicRaceRouterLogic : RouterLogic
{
    private readonly MagicRaceChannel _channel;
    private readonly IStorable<MagicRaceConductor> _storable;
    private readonly IStorable<Player> _storablePlayer;
    private readonly ScriptableCommand _bonusCommand;
    private readonly RaceTimeOut _timeOut;
    private readonly SerialSlot _timeOutWatch = new();

    public MagicRaceRouterLogic(
        IRouter router,
        MagicRaceChannel channel,
        IStorable<MagicRaceConductor> storableConductor,
        IStorable<Player> storablePlayer,
        ScriptableCommand bonusCommand)
        : base(router)
    {
        _channel = channel;
        _storable = storableConductor;
        _storablePlayer = storablePlayer;
        _bonusCommand = bonusCommand;
        _timeOut = new RaceTimeOut(channel, storableConductor, "MagicRace : TimeOut : Reset");
        // The colon makes the first part a parameter: /:From/MagicRace/Open serves both the home
        // button and a celebration.
        router.AddRoute(new(Open($":{From}"), "Views/MagicRace/Open", beforeEnter: BeforeMagicRaceOpenEnter));
        router.AddRoute(new(
            Progress($":{From}"),
            "Views/MagicRace/Progress",
            beforeEnter: BeforeMagicRaceProgressEnter,
            beforeLeave: BeforeMagicRaceProgressLeave));
        router.AddRoute(new(Reward($":{PlayerRank}"), beforeEnter: BeforeMagicRaceRewardEnter));
    }

    private MagicRaceConductor Conductor => _storable.Data;

    /// <summary>
    /// If the scene ends with the progress page open, this stops its time-out watch, since the channel outlives the scene.
    /// </summary>
    public override IDisposable OnRegister() => _timeOutWatch;

    private Navigation BeforeMagicRaceOpenEnter(RouteLocation to, RouteLocation from)
    {
        _channel.Round = Conductor.Round;
        return true;
    }

    private Navigation BeforeMagicRaceProgressEnter(RouteLocation to, RouteLocation from)
    {
        if (Conductor.MagicRace is not { } race)
            return false;

        Conductor.UpdatePlayerName(_storablePlayer.Data.NickName ?? "");
        Conductor.UpdatePlayerPreviewRank();
        // Read before the race advances, as the place set below builds on it: a finished player
        // with two winners counted here gets 2 + 1 = 3.
        var winners = Conductor.WinnersIndex;
        var hasFinished = Conductor.IsPlayerCompleted();
        to.Query[RaceTarget] = race.CompletedTarget.ToString();
        to.Query.AddStringArray(RacerNames, Conductor.RacerNames);
        to.Query.AddArray(PreviousRacerRanks, Conductor.RacerCompletedLevels);
        to.Query.AddArray(PreviousWinnersIndex, winners.Reverse());

        // Has to stay between the two writes of RacerCompletedLevels; moved above the first or
        // below the second, it would leave the page no progress to show.
        Conductor.UpdateRace();
        _storable.Commit();

        // A player who has finished keeps the place for which the prize was paid, at the winning level.
        // Robots that finish in this update rank behind the player.
        _channel.PlayerRank.Value = hasFinished ? winners.Count + 1 : Conductor.GetPlayerRank();
        _channel.RemainingTime.Value = Conductor.RaceRemainingTime;
        to.Query.AddArray(CurrentRacerRanks, Conductor.RacerCompletedLevels);
        // Subscribed only once the fresh remaining time is in the channel, because Reached fires
        // at once on a countdown that has run out, and a stale value could set it off.
        _timeOutWatch.Current = _timeOut.Reached.Subscribe(_ => _timeOut.Handle());
        return true;
    }

    private Navigation BeforeMagicRaceProgressLeave(RouteLocation to, RouteLocation from)
    {
        _timeOutWatch.Clear();
        // A completed race stays Joined in the channel until the player leaves this page; from
        // then on the home button offers a new race.
        if (Conductor.IsCompleted)
            _channel.RaceState.Value = RaceState.NoJoin;
        return true;
    }

    private Navigation BeforeMagicRaceRewardEnter(RouteLocation to, RouteLocation from)
    {
        // The place arrives as text in the path, so a missing, non-numeric or unrewarded one is
        // refused before any prize is looked up.
        if (!to.Params.TryGetInt(PlayerRank, out var rank) || rank is < 1 or > MagicRaceRewards.RewardedPlaces)
            return false;

        var rewards = MagicRaceRewards.GetRewards(rank);
        // One instance supplies both the bonuses written to the query and the command that grants
        // them. Its props are picked from a shuffled list, so a second instance could grant
        // something other than what was shown.
        var bonuses = new RaceBonuses(rewards, _storablePlayer);
        Write(to.Query, "Reward", "RewardList", rewards);
        Write(to.Query, "FirstBonus", "FirstBonus", bonuses.First);
        Write(to.Query, "SecondBonus", "SecondBonus", bonuses.Second);
        _bonusCommand.Bind(bonuses.CreateCommand());
        return true;
    }

    private static void Write(NameValueCollection query, string list, string logName, IEnumerable<Items.Reward> rewards)
    {
        foreach (var reward in rewards)
        {
            // Add appends under the same key, so the nth item belongs to the nth value. A null
            // name is written as empty text, since a null would add no entry and shift the pairs.
            query.Add(list + "Item", reward.ItemName ?? "");
            query.Add(list + "Value", reward.Count.ToString());
            Logger.Log($"{logName} : {reward}");
        }
    }
}
