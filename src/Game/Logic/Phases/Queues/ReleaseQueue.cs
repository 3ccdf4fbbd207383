/*
 * Tells each logic of the release, even one that is disabled.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class ReleaseQueue : LogicQueue<IGameRelease>
{
    public void Execute() => Run(AllLogic, logic => logic.OnRelease());
}
