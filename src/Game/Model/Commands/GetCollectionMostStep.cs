/*
 * Picks the items of the most frequent kind; null or empty input gives an empty array.
 */
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Commands;

internal static class GetCollectionMostStep<T> where T : IIdentifiable
{
    public static T[] Execute(IEnumerable<T>? collection) => collection?.LargestKind() ?? [];
}
