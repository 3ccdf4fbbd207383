using Vantrel.Game.Core;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Records;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Session;

namespace Vantrel.Playtest;

/// <summary>Books a win of the next level without playing it, and comes home as the level scene would.</summary>
public static class PreparedWin
{
    /// <summary>The piggy bank is fed with <paramref name="triples"/> matches; with 0 it stays as it is.</summary>
    public static void ComeHome(int stars = 60, int triples = 0)
    {
        var store = Director.Instance.Store;
        var player = store.Player;
        var level = player.MainGameLevel;
        GameMixin.CheckPackUnlock(player, level);
        player.AddMainGameLevel();
        player.AddStarProgress(stars, removeLastValue: false);
        new ChestFilling(store).UpdateChestRewardData(level + 1);
        RaceCredit.HandleMagicRace(store.StorableMagicRaceConductor, player);
        store.CommitPlayer();

        PigBankManager.Default.IncrementAmount = 0;
        if (triples > 0)
            PigBankManager.Default.Feed(triples);

        new GameVictoryInteractor(new GameRecordGateway(), new GameVictoryGateway()).RecordGameVictory(new(stars, level));
        Scenes.LoadNow(SceneKeys.Home);
    }
}
