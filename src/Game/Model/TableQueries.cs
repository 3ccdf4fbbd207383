namespace Vantrel.Game.Model;

internal static class TableQueries
{
    /// <summary>Looks up a row; a miss gives the empty row and false.</summary>
    public static (TRow? Row, bool Found) Query<TKey, TRow>(this IReadOnlyDictionary<TKey, TRow> table, TKey key) =>
        table.TryGetValue(key, out var row) ? (row, true) : default;
}
