/*
 * Keeps the condition in memory; until another is saved, the initial one has NeedPlay true.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public sealed class PlayButtonEnterGateway : IPlayButtonEnterGateway
{
    private Condition _condition = new();

    public Condition GetCondition() => _condition;

    public void SaveCondition(Condition condition) => _condition = condition;
}
