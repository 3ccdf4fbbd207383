using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class BoosterPlayQueue : LogicQueue<IBoosterPlay>
{
    public Task Execute(BoosterUsage usage, CancellationToken token) => RunInTurn(logic => logic.OnPlayAsync(usage, token), token);
}
