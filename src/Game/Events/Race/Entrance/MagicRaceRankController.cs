using Vantrel.Game.Core.Channels;
using Vantrel.Game.Session;

namespace Vantrel.Game.Events.Race.Entrance;

/// <summary>Brings the place on the race button up to date, without moving the race.</summary>
public sealed class MagicRaceRankController : Component
{
    public required MagicRaceChannel MagicRaceChannel { get; set; }

    public void OnRankUpdate()
    {
        var store = Director.Instance.Store;
        if (store.MagicRaceConductor is not { IsJoined: true } conductor)
            return;

        conductor.UpdatePlayerPreviewRank();
        MagicRaceChannel.PlayerRank.Value = conductor.GetPlayerPreviewRank();
        store.CommitMagicRace();
    }

    protected override void OnStart() => OnRankUpdate();
}
