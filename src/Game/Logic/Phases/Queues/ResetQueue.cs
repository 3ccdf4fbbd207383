/*
 * Resets each logic in order of adding, disabled ones included.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class ResetQueue : LogicQueue<IGameReset>
{
    public void Execute() => Run(AllLogic, logic => logic.OnReset());
}
