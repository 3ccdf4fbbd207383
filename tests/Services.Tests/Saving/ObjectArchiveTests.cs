/*
 * Runs the object archives of several formats through saving, damage, removal and lookup. The
 * shared tests get functions that open an archive, so that they can ask again after a Restart and
 * read what reached the disk. Notes and Archives go through the registry, whereas OpenCustom
 * builds and loads an archive by hand.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;

namespace Vantrel.Services.Tests.Saving;

public sealed class ObjectArchiveTests : Restartable
{
    private static IJsonArchive<Note> Notes => Archives.GetArchive<IJsonArchive<Note>>("notes");

    public static TheoryData<Func<IObjectArchive<Note>>> Kinds => new(
        () => Notes, () => Archives.GetArchive<IBinaryArchive<Note>>("notes"), () => Archives.GetArchive<IXmlArchive<Note>>("notes"),
        () => Archives.GetArchive<IDataContractArchive<Note>>("notes"),
        () => Archives.GetArchive<IDataContractJsonArchive<Note>>("notes"),
        OpenCustom);

    /// <summary>
    /// Makes a new instance at each call, and must load it in two stages: PostLoading takes what
    /// LoadingOnBackground returned.
    /// </summary>
    private static IObjectArchive<Note> OpenCustom()
    {
        var archive = new CustomObjectArchive<Note>("notes.own", new Brackets());
        archive.PostLoading(archive.LoadingOnBackground());
        return archive;
    }

    private static Task Save(IObjectArchive<Note> archive, string text)
    {
        archive.Value = new() { Text = text };
        return archive.Save();
    }

    /// <summary>
    /// The saves are not awaited, so the Restart has to complete them. Changing MemoryValue after
    /// Save must not reach the file, and changing what Value returned must not reach the archive.
    /// </summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void The_last_of_several_saves_survives_a_quit_and_is_read_as_a_copy(Func<IObjectArchive<Note>> open)
    {
        var archive = open();
        Array.ForEach(["one", "two", "three"], text => Save(archive, text).Detach());
        archive.MemoryValue!.Text = "not saved";
        Restart();
        archive = open();
        archive.Value!.Text = "changed copy";
        Assert.Equal("three", archive.Value.Text);
    }

    /// <summary>
    /// The copy at .tmp plays the guard. Five bytes are too few for every format: the custom one
    /// keeps "[kept" of "[kept]", which Brackets reads as null. Afterwards the guard is gone,
    /// having become the file.
    /// </summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_file_that_was_cut_off_is_set_aside_and_its_guard_takes_its_place(Func<IObjectArchive<Note>> open)
    {
        var path = open().FilePath;
        Finish(Save(open(), "kept"));
        File.Copy(path, path + ".tmp");
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..5]);
        Restart();
        Assert.Equal("kept", open().Value!.Text);
        Assert.Equal([path, path + ".bad"], Directory.GetFiles(open().RootDir).Order());
    }

    /// <summary>
    /// The save of "new" is still under way when the archive is removed, and neither it nor the
    /// guard may bring a file back.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_removed_during_a_write_stays_gone_with_its_guard(bool throughRegistry)
    {
        Finish(Save(Notes, "old"));
        File.Copy(Notes.FilePath, Notes.FilePath + ".tmp");
        Save(Notes, "new").Detach();
        if (throughRegistry)
            Archives.DeleteArchive<IJsonArchive<Note>>("notes");
        else
            Notes.Clear();
        Restart();
        Assert.Empty(Directory.GetFiles(Notes.RootDir));
    }

    /// <summary>
    /// Folder and ending are dropped from the name, so the pending request and Notes mean one
    /// archive. The value set during the loading must not be overwritten by it.
    /// </summary>
    [Fact]
    public async Task One_name_is_one_archive_however_it_is_asked_for_but_only_on_the_main_thread()
    {
        var awaited = Archives.GetArchiveAsync<IJsonArchive<Note>>("../elsewhere/notes.json");
        Notes.Value = new() { Text = "set meanwhile" };
        var offThread = Workers.Run(() => Notes);
        // Once the task is complete, the await below continues at once on this same thread.
        Host.StepUntil(() => awaited.IsCompleted);
        Assert.Equal("set meanwhile", (await awaited).MemoryValue!.Text);
        Assert.IsType<InvalidOperationException>(offThread.Exception?.InnerException);
        Assert.Throws<ArgumentException>(() => Archives.GetArchive<IFileArchive>(" "));
    }

    public sealed class Note
    {
        public string Text = "";
    }

    private sealed class Brackets : IObjectArchiveDelegate<Note>
    {
        public void ObjectSerialize(string filePath, Note data) => File.WriteAllText(filePath, $"[{data.Text}]");

        /// <summary>
        /// Null marks a damaged file; the pattern needs both brackets, so "[]" gives an empty text
        /// but "[" gives null.
        /// </summary>
        public Note? DeserializeObject(string filePath) =>
            File.ReadAllText(filePath) is ['[', .. var text, ']'] ? new() { Text = text } : null;
    }
}
