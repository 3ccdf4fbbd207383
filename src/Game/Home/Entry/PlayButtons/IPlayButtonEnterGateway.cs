/*
 * Hands the interactor the condition it checks before the entry plays, and takes a replacement.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public interface IPlayButtonEnterGateway
{
    Condition GetCondition();

    void SaveCondition(Condition condition);
}
