/*
 * A callback for a win that takes nothing and returns nothing.
 */
namespace Vantrel.Game.Model.Rules;

public interface IGameVictoryTrigger
{
    void OnVictory();
}
