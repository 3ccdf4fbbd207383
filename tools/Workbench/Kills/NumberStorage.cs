/*
 * Puts files, preferences, archives and a database behind the same pair of functions, so that
 * KillsVerb can treat them alike. Write spells a number as a long text and returns a task that
 * completes when the save counts as done; Read turns the text back and yields 0 unless it is
 * whole. KillsVerb creates a host on the data directory before it calls OpenAll, in the child as
 * well as in the parent.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Workbench.Kills;

/// <summary>One kind of storage, made to hold a number in a text whose length changes with it. Damage reads as 0.</summary>
internal sealed record NumberStorage(string Name, Func<int> Read, Func<int, Task> Write)
{
    /// <summary>
    /// Must name the last entry of OpenAll, because KillsVerb waits for it to know that a round is
    /// over.
    /// </summary>
    public const string LastName = "database";

    /// <summary>
    /// One save writes the same text under all three keys, so a save that reached just some of them
    /// can be told from a whole one.
    /// </summary>
    private static readonly string[] _keys = ["first", "second", "third"];

    public static NumberStorage[] OpenAll() =>
    [
        OverJsonFile(), OverPrefs(), OverPreferenceArchive(), OverText(),
        OverObjects<IJsonArchive<Note>>("json"), OverObjects<IBinaryArchive<Note>>("binary"), OverObjects<IXmlArchive<Note>>("xml"),
        OverObjects<IDataContractArchive<Note>>("contract"), OverObjects<IDataContractJsonArchive<Note>>("contract-json"), OverDatabase(),
    ];

    /// <summary>
    /// Neighbouring numbers differ widely in length: 1 gives 20 + 1919 = 1939 characters, 2 gives
    /// 20 + 838 = 858. A shorter text thus often replaces a longer one, and any leftover tail
    /// shows.
    /// </summary>
    private static string Spell(int number) => $"{number}:".PadRight(20 + number * 7919 % 3000, '.');

    /// <summary>
    /// The number is believed only if spelling it again gives the very same text, so a cut or mixed
    /// text yields 0, as null does.
    /// </summary>
    private static int NumberIn(string? text) => int.TryParse(text?.Split(':')[0], out var number) && text == Spell(number) ? number : 0;

    /// <summary>
    /// For storages whose write is taken as done when the call returns, hence the task that is
    /// already complete.
    /// </summary>
    private static NumberStorage Blocking(string name, Func<string?> read, Action<string> write) =>
        new(name, () => NumberIn(read()), number =>
        {
            write(Spell(number));
            return Task.CompletedTask;
        });

    private static NumberStorage OverJsonFile()
    {
        var file = new JsonFile<Note>("record");
        return Blocking("record", () => file.Data.Text, text => file.Save(new() { Text = text }));
    }

    private static NumberStorage OverPrefs() => Blocking(
        "preferences",
        () => _keys.Select(key => Prefs.Default.GetText(key)).MinBy(NumberIn),
        text => Array.ForEach(_keys, key => Prefs.Default.SetText(key, text)));

    private static NumberStorage OverPreferenceArchive()
    {
        var archive = Archives.GetArchive<IPreferenceArchive>("values");
        return new("values", () => _keys.Min(key => NumberIn(archive.GetText(key))), number =>
        {
            Array.ForEach(_keys, key => archive.SetText(key, Spell(number)));
            // The texts are set without waiting, so the save counts as ended when the archive
            // reports completion.
            return archive.WaitForCompletion();
        });
    }

    private static NumberStorage OverText() => Over(Archives.GetArchive<IFileArchive>("text"), "text", text => text, text => text);

    private static NumberStorage OverObjects<TArchive>(string name) where TArchive : IObjectArchive<Note> =>
        Over(Archives.GetArchive<TArchive>(name), name, note => note?.Text, text => new Note { Text = text });

    /// <summary>
    /// Save takes no argument: the value has to be assigned before it.
    /// </summary>
    private static NumberStorage Over<T>(IObjectArchive<T> archive, string name, Func<T?, string?> unwrap, Func<string, T> wrap) =>
        new(name, () => NumberIn(unwrap(archive.MemoryValue)), number =>
        {
            archive.Value = wrap(Spell(number));
            return archive.Save();
        });

    private static NumberStorage OverDatabase()
    {
        var archive = Archives.GetArchive<ISqliteArchive>(LastName);
        // The table keeps a single row with id 1, which each write replaces. The maximum over it
        // is that row's text, or null while the table is empty, which reads as 0.
        return Blocking(LastName, () => Ask("select max(text) from note"), text => Ask("replace into note values (1, ?)", text));

        string? Ask(string statement, params object[] values)
        {
            // Each statement gets a connection of its own and makes sure of the table, so a read
            // works before the first write.
            using var database = archive.OpenConnection();
            database.Execute("create table if not exists note (id integer primary key, text)");
            return database.ExecuteScalar<string>(statement, values);
        }
    }
}
