using Vantrel.Foundation.Archiving;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Logic.Results;

/// <summary>
/// Writes a won or lost level into the profile. One that is given up is the connector's part. This logic is registered after every
/// other that hears the victory, so that they all see the profile as it was during the play.
/// </summary>
public sealed class GameDataLogic(Store store, GameMixin gameMixin) : GameLogic
{
    private readonly ChestFilling _chests = new(store);

    private Player Player => store.Player;

    protected override void Join(IGame game)
    {
        game.On<Victory>(_ => OnVictory(game));
        game.On<GameFail>(OnFail);
        game.On<PlayerUI.StarsMultiple>(OnStarMultiple);
    }

    private void OnVictory(IGame game)
    {
        var levelId = game.Level.Identifier;
        GameMixin.CheckPackUnlock(Player, levelId);
        Player.WinStreak++;
        // A win earns the hat for the level that follows it.
        if (levelId + 1 >= UnlockLevels.WizardHat)
            Player.AddWizardHatLevel();
        HandleLevelLayer(levelId, Player);
        Player.AddMainGameLevel();
        Player.AddStar(game.FinalStars);
        Player.AddStarProgress(game.FinalStars, removeLastValue: false);
        Player.RecordGameResult(GameResults.Won);
        _chests.UpdateChestRewardData(levelId + 1);
        Player.RecordAveragePairMatchTime((float)gameMixin.GameTimer.TimeSeconds / game.Level.PairMatchNum);
        RaceCredit.HandleMagicRace(store.StorableMagicRaceConductor, Player);
        SaveWin();
    }

    /// <summary>A player who has passed a check level with few enough losses rises to the next layer.</summary>
    public static void HandleLevelLayer(int levelId, Player player)
    {
        var levelData = Database.Resolve<LevelData>();
        if (!levelData.IsLayerCheckLevel(levelId))
            return;
        var (filter, isFound) = levelData.QueryLevelFilter(player.MainLevelLayer);
        if (!isFound || player.CurrentMainLevelFailTimes >= filter.TimesToRestore)
            return;
        player.AddLevelLayer();
        levelData.ChooseLevelLayer(player.MainLevelLayer);
        Tracker.SetUserProperty("u_level_layer", player.MainLevelLayer!);
    }

    private void OnFail(GameFail fail)
    {
        Player.RecordGameResult(GameResults.ConvertGameOverForm(fail.GameOverForm));
        Player.WinStreak = 0;
        Player.ClearWizardHatLevel();
        store.CommitPlayer();
    }

    private void OnStarMultiple(PlayerUI.StarsMultiple multiple)
    {
        Log.Info($"{ChestFilling.LogTag} 星星激励翻倍X{multiple.Multiplier}，实际增加星星宝箱的进度为{multiple.AddStars}");
        Player.StarChestProgress.MergeTotalValue(multiple.AddStars);
        _chests.FillStarChest(multiple.Level);
        SaveWin();
    }

    private void SaveWin()
    {
        // Workers write the files of the lives and the piggy bank. What the win brings there must be saved before the win counts.
        Archives.Flush();
        store.CommitPlayer();
        Exp16DataTool.Instance.CommitPayouts();
    }
}
