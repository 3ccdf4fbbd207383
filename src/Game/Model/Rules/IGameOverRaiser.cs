/*
 * Takes the reason for a loss from the code that detects it.
 */
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Model.Rules;

public interface IGameOverRaiser
{
    void RaiseGameOver(GameOverForm gameOverForm);
}
