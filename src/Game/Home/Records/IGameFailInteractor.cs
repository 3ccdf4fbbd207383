/*
 * Turns a lost level's star count into a saved game record.
 */
namespace Vantrel.Game.Home.Records;

public interface IGameFailInteractor
{
    void RecordGameFail(GameFailInfo info);
}
