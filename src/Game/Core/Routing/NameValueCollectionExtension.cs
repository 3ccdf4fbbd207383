/*
 * Converts between typed values and the texts of a query. Lists rely on the collection joining the
 * values of one key with commas: AddArray adds separate entries, and GetStringArray splits the
 * joined text again.
 */
using System.Collections.Specialized;

namespace Vantrel.Game.Core.Routing;

/// <summary>Typed reading and writing of query values. Missing keys and bad texts never throw.</summary>
public static class NameValueCollectionExtension
{
    /// <summary>
    /// On failure value is set to false; the number versions below set it to 0.
    /// </summary>
    public static bool TryGetBool(this NameValueCollection query, string key, out bool value) => bool.TryParse(query[key], out value);

    public static bool TryGetInt(this NameValueCollection query, string key, out int value) => int.TryParse(query[key], out value);

    public static bool TryGetLong(this NameValueCollection query, string key, out long value) => long.TryParse(query[key], out value);

    /// <summary>The key's whole number, or 0.</summary>
    public static int GetInt(this NameValueCollection query, string key) => ParseOrZero(query[key]);

    /// <summary>
    /// Bad elements become 0 and keep their place: "1,x,3" gives 1, 0, 3.
    /// </summary>
    public static int[] GetIntArray(this NameValueCollection query, string key) => Array.ConvertAll(query.GetStringArray(key), ParseOrZero);

    /// <summary>
    /// A missing key gives an empty array, and a value that holds a comma becomes two elements.
    /// </summary>
    public static string[] GetStringArray(this NameValueCollection query, string key) => query[key]?.Split(',') ?? [];

    public static void AddArray<T>(this NameValueCollection query, string key, IEnumerable<T> values)
    {
        foreach (var value in values)
            query.Add(key, value?.ToString());
    }

    public static void AddStringArray(this NameValueCollection query, string key, IEnumerable<string> texts) => query.AddArray(key, texts);

    private static int ParseOrZero(string? text) => int.TryParse(text, out var value) ? value : 0;
}
