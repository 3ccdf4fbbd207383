/*
 * Chooses the kind to look for: that of the begun group, else of the first item in the collection,
 * else -1.
 */
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Commands;

internal static class FirstIfEmptyStep<T> where T : IIdentifiable
{
    public static int Execute(IEnumerable<T> collection, T[] grouping) => FirstIdentifier(grouping.Concat(collection));

    private static int FirstIdentifier(IEnumerable<T> collection) => collection.Select(item => item.Identifier).FirstOrDefault(-1);
}
