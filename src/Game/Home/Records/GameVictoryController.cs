using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Records;

/// <summary>Records a win when the victory screen has settled its stars.</summary>
public sealed class GameVictoryController : SingleScopeController<IGameVictoryInteractor>
{
    public void CollectStars(int stars, int levelId) => GetRequester().RecordGameVictory(new GameVictoryInfo(stars, levelId));
}
