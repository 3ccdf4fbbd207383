/*
 * Passes a click to each logic that is enabled at its turn.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class PlayerClickQueue : LogicQueue<IPlayerClick>
{
    public void Execute() => Run(EnableLogic, logic => logic.ClickActionOnPerformed());
}
