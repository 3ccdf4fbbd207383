/*
 * Checks how records become JSON, files and preferences, and what survives when a text is damaged
 * or a file cannot be read or written. Sample and its Base are the record that the tests store. A
 * First of 1 is the default, so it shows that nothing was read, while 7, 8 and 9 tell which save a
 * reader got.
 */
using System.Text.Json;

namespace Vantrel.Engine.Tests.Values;

public sealed class StorageTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A null Text is written as an empty string and a null List as [], while the null Inner is
    /// left out, and so is Map, which has no Stored mark. Text is marked without a name and goes
    /// under that of its backing field.
    /// </summary>
    [Fact]
    public void A_record_is_written_base_first_in_order_of_declaration_and_without_null() => Assert.Equal(
        """{"first":1,"<Text>k__BackingField":"","rate":0.1,"list":[],"day":2}""", Json.Write(new Sample()));

    [Fact]
    public void Reading_keeps_what_is_missing_ignores_what_is_unknown_and_tells_nested_records_first()
    {
        var read = Json.Read<Sample>("""{"first":null,"strange":[1],"rate":2,"inner":{"rate":3}}""")!;
        Assert.Equal((1, 2f, 2), (read.First, read.Rate, read.Depth));
    }

    [Theory]
    [InlineData("[1]")]
    [InlineData("""{"list":3}""")]
    [InlineData("""{"first":99999999999}""")]
    [InlineData("""{"first":1""")]
    public void A_text_that_does_not_fit_throws(string text) => Assert.ThrowsAny<JsonException>(() => Json.Read<Sample>(text));

    [Fact]
    public void A_damaged_file_is_set_aside_and_an_earlier_one_is_not_lost_to_it()
    {
        foreach (var rubbish in (string[])["precious", "{"])
        {
            File.WriteAllText(Files.PathOf("save"), rubbish);
            Assert.Equal(1, new JsonFile<Sample>("save").Data.First);
        }
        Assert.Equal(["{", "precious"], Directory.GetFiles(Files.DataDirectory, "save*").Order().Select(File.ReadAllText));
    }

    [Fact]
    public void A_file_that_could_not_be_read_is_never_saved_over()
    {
        new JsonFile<Sample>("save").Save(new() { First = 7 });
        var file = new JsonFile<Sample>("save");
        using (File.Open(file.StoragePath, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Equal(1, file.Data.First);
        file.Load();
        // Data gave the default 1 while the file was locked; if that were written now, the 7 would
        // be lost.
        file.Save();
        Assert.Equal(7, file.Load().First);
    }

    [Fact]
    public void A_failed_save_is_what_every_reader_gets_until_a_newer_one_takes_its_place()
    {
        var file = new JsonFile<Sample>("save");
        // A directory with the name of the scratch file makes writing fail. Save still keeps its 7
        // for later readers, while TrySave returns false and its 8 is not kept.
        var obstacle = Directory.CreateDirectory(file.StoragePath + Files.ScratchEnding);
        file.Save(new() { First = 7 });
        Assert.False(file.TrySave(new() { First = 8 }));
        Assert.Equal(7, new JsonFile<Sample>("save").Load().First);

        obstacle.Delete();
        file.Save(new() { First = 9 });
        // Leaves time for a late attempt to write the 7, which must not replace the 9.
        _host.Step(10);
        Assert.Equal(9, Json.Read<Sample>(File.ReadAllText(file.StoragePath))!.First);
    }

    [Fact]
    public void Preferences_come_back_exactly_and_only_as_the_kind_they_were_set()
    {
        Prefs.Default.SetFloat("real", 0.1f + 0.2f);
        Prefs.Default.SetText("text", "5");
        // Reading a copy under another name shows what reached the disk, not what Prefs.Default
        // holds in memory.
        File.Copy(Files.PathOf("preferences.json"), Files.PathOf("copy"));
        var reread = Prefs.Open("copy");
        Assert.Equal((0.1f + 0.2f, "5", -1), (reread.GetFloat("real"), reread.GetText("text"), reread.GetInt("text", -1)));
    }

    private class Base
    {
        [Stored("first")] public int First = 1;
    }

    private sealed class Sample : Base, IStoredRecord
    {
        [Stored] public string? Text { get; set; }
        [Stored("rate")] public float Rate = 0.1f;
        [Stored("list")] public List<int>? List { get; set; }
        [Stored("inner")] public Sample? Inner { get; set; }
        [Stored("day")] public DayOfWeek Day = DayOfWeek.Tuesday;
        [NotStored] public int Depth;
        public Dictionary<int, int> Map = [];

        /// <summary>
        /// Counts the levels of nesting, which works only when Inner is told first: the inner
        /// record gets 1 and the outer 2. In the other order the outer would get 1.
        /// </summary>
        public void AfterRead() => Depth = 1 + (Inner?.Depth ?? 0);
    }
}
