/*
 * Filters items by identifier, lazily: the search runs only upon enumeration.
 */
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Commands;

internal static class FindStep<T> where T : IIdentifiable
{
    public static IEnumerable<T> Execute(IEnumerable<T> collection, int id) => collection.Where(item => item.Identifier == id);
}
