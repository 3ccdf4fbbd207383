using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Records;

/// <summary>
/// A level's end is recorded here for the home screen's celebrations: a win when the victory screen has settled its stars.
/// </summary>
public sealed class GameVictoryController : SingleScopeController<IGameVictoryInteractor>
{
    public void CollectStars(int stars, int levelId) => GetRequester().RecordGameVictory(new GameVictoryInfo(stars, levelId));
}

public interface IGameVictoryInteractor
{
    void RecordGameVictory(GameVictoryInfo info);
}

public sealed record GameVictoryInfo(int StarsAmount, int LevelId);

/// <summary>Makes the record of a won level, from a profile that already holds the win.</summary>
public sealed class GameVictoryInteractor(IGameRecordGateway recordGateway, IGameVictoryGateway victoryGateway) : IGameVictoryInteractor
{
    public void RecordGameVictory(GameVictoryInfo info)
    {
        var starsChest = victoryGateway.GetStarsChest();
        var pack = victoryGateway.GetCurrentPlayerPack();
        recordGateway.SaveGameRecord(new GameRecord
        {
            IsWin = true,
            StarsAmount = info.StarsAmount,
            LevelId = info.LevelId,
            StarsChestCount = starsChest.CalculateNewChestCountByReduceProgress(starsChest.AddedProgress),
            LevelChestCount = victoryGateway.GetLevelChest().CalculateNewChestCountByReduceProgress(1),
            PackProgress = pack.Progress,
            IsPackUnlocked = pack.IsUnlocked,
        });
    }
}

public interface IGameFailInteractor
{
    void RecordGameFail(GameFailInfo info);
}

public sealed record GameFailInfo(int StarsAmount);

/// <summary>Makes the record of a lost level.</summary>
public sealed class GameFailInteractor(IGameRecordGateway recordGateway) : IGameFailInteractor
{
    public void RecordGameFail(GameFailInfo info) => recordGateway.SaveGameRecord(new GameRecord { StarsAmount = info.StarsAmount });
}

/// <summary>The registrations of the level scene's flows.</summary>
public static class GameExtensions
{
    public static IDependencyCollection AddGameVictory(this IDependencyCollection collection) => collection
        .AddScoped<IGameVictoryInteractor, GameVictoryInteractor>()
        .AddScoped<IGameRecordGateway, GameRecordGateway>();

    public static IDependencyCollection AddGameGameFail(this IDependencyCollection collection) =>
        collection.AddScoped<IGameFailInteractor, GameFailInteractor>();
}
