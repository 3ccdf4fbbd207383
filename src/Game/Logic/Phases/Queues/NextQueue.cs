/*
 * Hands the new game to each logic, disabled ones included.
 */
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class NextQueue : LogicQueue<IGameNext>
{
    public void Execute(IGame game) => Run(AllLogic, logic => logic.OnNext(game));
}
