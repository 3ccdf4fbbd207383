/*
 * Registers each logic, enabled or not, and collects the subscriptions for the caller.
 */
namespace Vantrel.Game.Logic.Phases.Queues;

public sealed class RegisterQueue : LogicQueue<IRegister>
{
    public void Execute(Bag subscriptions) => Run(AllLogic, logic => subscriptions.Add(logic.OnRegister()));
}
