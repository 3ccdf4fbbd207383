/*
 * Holds while the queried collection has items, running the query afresh on each call.
 */
namespace Vantrel.Game.Model.Commands;

public sealed class NotEmptyCondition<T>(Func<IReadOnlyCollection<T>> queryAll) : ICondition
{
    public bool Statement() => queryAll().Count > 0;
}
