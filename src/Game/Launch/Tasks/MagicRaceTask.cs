using Vantrel.Game.Core.Channels;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Settles a race that ended while the game was closed, or whose standings were still to be shown when it was closed.</summary>
public sealed class MagicRaceTask(
    MagicRaceChannel magicRaceChannel, IStorable<MagicRaceConductor> storableConductor, IStorable<Player> storablePlayer) : ILoadingTask
{
    public async Task Execute(IProgress<float> progress)
    {
        await Wait.NextFrame();
        RaceCredit.Reconcile(storableConductor.Data, storablePlayer);
        CheckPlayerCompleted();
        progress.Report(1);
    }

    private void CheckPlayerCompleted()
    {
        var conductor = storableConductor.Data;
        if (!conductor.IsJoined)
            return;

        if (conductor.IsPlayerCompleted())
        {
            magicRaceChannel.RaceState.Value = RaceState.NoJoin;
            conductor.UpdateRace();
        }
        else
        {
            conductor.UpdateTime();
            if (conductor.IsTimeOut || conductor.WasOutrunAtLastWin)
                Lose(conductor);
        }

        storableConductor.Commit();
    }

    private void Lose(MagicRaceConductor conductor)
    {
        var round = conductor.Round;
        conductor.UpdateRace();

        // If the clock was set back since the last win, the robots may not have finished after all, and the race goes on.
        if (conductor.IsJoined)
            return;
        magicRaceChannel.RaceState.Value = RaceState.NoJoin;
        RaceTimeOut.TrackRaceLose(round, conductor.GetPlayerRank(), conductor.IsTimeOut ? RaceTimeOut.TimeOut : RaceTimeOut.RankOut);
    }
}
