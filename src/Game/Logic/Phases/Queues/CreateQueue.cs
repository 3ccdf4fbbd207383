/*
 * Awaits the enabled create logics in turn, and throws between them once cancelled.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class CreateQueue : LogicQueue<IGameCreate>
{
    public Task Execute(CancellationToken token) => RunInTurn(logic => logic.OnCreateAsync(token), token);
}
