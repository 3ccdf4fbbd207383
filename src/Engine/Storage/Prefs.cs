/*
 * Keeps preferences as entries of key, kind and culture-independent text, in one list per file.
 * The typed getters reach that list through Find; the setters and Delete go through Replace, which
 * saves after a change. Both lock the file object, and Open hands out one store per file name, so
 * its users share the list and the lock.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace Vantrel.Engine.Storage;

/// <summary>
/// Small values by key. Every set is on disk when it returns; a key read as another kind than it was set gives the default.
/// </summary>
public sealed class Prefs
{
    private static readonly HostLocal<ConcurrentDictionary<string, Prefs>> _stores = new(() => new());
    private readonly JsonFile<Content> _file;

    private Prefs(string file) => _file = new(file);

    private enum Kind { Whole, Real, Text }

    /// <summary>The player's preferences.</summary>
    public static Prefs Default => Open("preferences.json");

    /// <summary>The one store on a file of the data directory.</summary>
    public static Prefs Open(string file) => _stores.Value.GetOrAdd(file, static name => new Prefs(name));

    private List<Entry> Entries => _file.Data.Entries;

    public bool Has(string key) => Find(key) is not null;

    public int GetInt(string key, int fallback = 0) => Get(key, Kind.Whole, fallback);

    public float GetFloat(string key, float fallback = 0) => Get(key, Kind.Real, fallback);

    /// <summary>
    /// A bool is stored as the whole number 1 or 0, so GetInt reads it too, and an int other than 0
    /// reads as true.
    /// </summary>
    public bool GetBool(string key, bool fallback = false) => GetInt(key, fallback ? 1 : 0) != 0;

    public string GetText(string key, string fallback = "") => Get(key, Kind.Text, fallback);

    /// <summary>
    /// Parsing can fail even when the kind matches: 3000000000 from SetLong is Whole but does not
    /// fit GetInt, which then gives the fallback.
    /// </summary>
    private T Get<T>(string key, Kind kind, T fallback) where T : IParsable<T> =>
        Find(key) is { } entry && entry.Kind == kind && T.TryParse(entry.Text, CultureInfo.InvariantCulture, out var value)
            ? value
            : fallback;

    private Entry? Find(string key)
    {
        lock (_file)
        {
            foreach (var entry in Entries)
                if (entry.Key == key)
                    return entry;
            return null;
        }
    }

    public void SetInt(string key, int value) => SetLong(key, value);

    public void SetLong(string key, long value) => Replace(key, new(key, Kind.Whole, value.ToString(CultureInfo.InvariantCulture)));

    public void SetFloat(string key, float value) => Replace(key, new(key, Kind.Real, value.ToString(CultureInfo.InvariantCulture)));

    public void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public void SetText(string key, string? value) => Replace(key, new(key, Kind.Text, value ?? ""));

    public void Delete(string key) => Replace(key, null);

    private void Replace(string key, Entry? replacement)
    {
        lock (_file)
        {
            // Records compare by value, so setting an equal entry, or deleting an absent key (null
            // on both sides), returns without a save. Find takes the same lock again, which the
            // thread holding it may do.
            if (Find(key) == replacement)
                return;
            // Removing before adding keeps one entry per key; a changed key moves to the end of
            // the list.
            Entries.RemoveAll(entry => entry.Key == key);
            if (replacement is not null)
                Entries.Add(replacement);
            _file.Save();
        }
    }

    private sealed record Entry(
        [property: Stored("key")] string Key,
        [property: Stored("kind")] Kind Kind,
        [property: Stored("value")] string Text);

    private sealed class Content
    {
        [Stored("entries")] public List<Entry> Entries { get; } = [];
    }
}
