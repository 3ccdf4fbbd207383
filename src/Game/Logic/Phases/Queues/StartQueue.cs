/*
 * Starts the logics in order, passing over those disabled by their turn.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class StartQueue : LogicQueue<IGameStart>
{
    public void Execute() => Run(EnableLogic, logic => logic.OnStart());
}
