using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>Settles a race whose countdown has run out, and reports lost races.</summary>
internal sealed class RaceTimeOut(MagicRaceChannel channel, IStorable<MagicRaceConductor> storable, string resetLine)
{
    public const string TimeOut = "time_out";
    public const string RankOut = "rank_out";

    /// <summary>
    /// Fires at once when the countdown has already run out. Its last second counts as over, since the screens show it as zero.
    /// </summary>
    public Observable<TimeSpan> Reached => channel.RemainingTime.Where(_ => channel.IsTimeOut);

    public static void TrackRaceLose(int round, int rank, string type) =>
        Tracker.SendEvent("mr_lose", ("round", round), ("rank", rank), ("type", type));

    public void Handle()
    {
        var conductor = storable.Data;
        if (!conductor.IsJoined)
            return;

        var round = conductor.Round;
        var rank = conductor.GetPlayerRank();
        conductor.UpdateRace();
        if (conductor.IsTimeOut)
            Lose(round, rank);
        else
            Resume();
    }

    private void Lose(int round, int rank)
    {
        TrackRaceLose(round, rank, TimeOut);
        if (!storable.Data.IsJoined)
        {
            Logger.Log("MagicRace : TimeOut : Set => RaceState.NoJoin");
            channel.RaceState.Value = RaceState.NoJoin;
        }

        storable.Commit();
    }

    /// <summary>The countdown goes by whole seconds, so it can run a little ahead of the race.</summary>
    private void Resume()
    {
        Logger.Log(resetLine);
        channel.RemainingTime.Value = storable.Data.RaceRemainingTime;
    }
}
