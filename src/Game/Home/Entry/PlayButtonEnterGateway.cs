/*
 * Keeps the play button's condition in memory. GetCondition returns the stored object itself, so
 * changes to it are seen by later callers.
 */
namespace Vantrel.Game.Home.Entry;

public interface IPlayButtonEnterGateway
{
    Condition GetCondition();

    void SaveCondition(Condition condition);
}

public sealed class PlayButtonEnterGateway : IPlayButtonEnterGateway
{
    private Condition _condition = new();

    public Condition GetCondition() => _condition;

    public void SaveCondition(Condition condition) => _condition = condition;
}
