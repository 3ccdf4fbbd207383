using Vantrel.Game.Core.Channels.Race;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Model.Storage;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Settles a race that ended while the game was closed.</summary>
public sealed class MagicRaceTask(MagicRaceChannel magicRaceChannel, IStorable<MagicRaceConductor> storableConductor) : ILoadingTask
{
    public async Task Execute(IProgress<float> progress)
    {
        await Wait.NextFrame();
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
            if (conductor.IsTimeOut)
                LoseByTimeOut(conductor);
        }

        storableConductor.Commit();
    }

    private void LoseByTimeOut(MagicRaceConductor conductor)
    {
        var round = conductor.Round;
        conductor.UpdateRace();
        magicRaceChannel.RaceState.Value = RaceState.NoJoin;
        Tracker.SendEvent("mr_lose", ("round", round), ("rank", conductor.GetPlayerRank()), ("type", "time_out"));
    }
}
