namespace Vantrel.Game.Model.Entities.Roles;

public static class Kinds
{
    /// <summary>Groups items by kind. Kinds come in the order of their first item, items in their own order.</summary>
    public static IEnumerable<IGrouping<int, T>> ByKind<T>(this IEnumerable<T> items) where T : IIdentifiable =>
        items.GroupBy(item => item.Identifier);

    /// <summary>The items of the most frequent kind; of two that tie, the one that comes first.</summary>
    public static T[] LargestKind<T>(this IEnumerable<T> items) where T : IIdentifiable =>
        items.ByKind().MaxBy(kind => kind.Count())?.ToArray() ?? [];
}
