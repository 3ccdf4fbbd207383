/*
 * Records a won level, once the profile already holds the win.
 */
namespace Vantrel.Game.Home.Records;

public interface IGameVictoryInteractor
{
    void RecordGameVictory(GameVictoryInfo info);
}
