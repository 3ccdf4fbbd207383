/*
 * Pins down the preference archive: its bytes on disk, its limits, and what it recovers after
 * damage, locked files or failed writes. Values looks the archive up at each use, so after Dispose
 * or Restart the next access opens it from the disk again. Bytes waits for pending writes before
 * it reads the file, and tests that tamper with files call it, or wait themselves, so that no
 * write of the archive interferes.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;

namespace Vantrel.Services.Tests.Saving;

public sealed class PreferenceArchiveTests : Restartable
{
    private static IPreferenceArchive Values => Archives.GetArchive<IPreferenceArchive>("values");
    /// <summary>
    /// The copy beside the file that is preferred when the archive is opened.
    /// </summary>
    private static string Guard => Path.Combine(Values.RootDir, "values.tmp");

    private string Bytes()
    {
        Finish(Values.WaitForCompletion());
        return Convert.ToHexString(File.ReadAllBytes(Values.FilePath));
    }

    /// <summary>
    /// Setting a from 5 to 6 changes a byte within its record. The text "yz" is longer than "x", so
    /// it gets a record at the end, while the old one stays with 40 in its fourth byte, where
    /// current records have 00.
    /// </summary>
    [Fact]
    public void A_value_of_the_same_size_is_changed_in_place_and_any_other_is_appended()
    {
        Values.SetInt("a", 5);
        Assert.Equal("0A00000002010000006105000000", Bytes());
        Values.SetText("b", "x");
        Values.SetText("b", "yz");
        Values.SetInt("a", 6);
        Assert.Equal("0A00000002010000006106000000" + "0700004006010000006278" + "08000000060100000062797A", Bytes());
    }

    /// <summary>
    /// Lengths 20 down to 1 make twenty appends, after which the first record is still in the file.
    /// The empty text is the twenty-first and leaves its own record alone.
    /// </summary>
    [Fact]
    public void The_twenty_first_append_leaves_one_record_for_each_key()
    {
        for (var length = 20; length > 0; length--)
            Values.SetText("a", new string('x', length));
        Assert.StartsWith("1A000040", Bytes());
        Values.SetText("a", "");
        Assert.Equal("06000000060100000061", Bytes());
    }

    /// <summary>
    /// Both reads return the default 7, but just one log line names the key.
    /// </summary>
    [Fact]
    public void A_value_of_another_type_counts_as_absent_which_is_told_once_and_may_be_replaced()
    {
        Values.SetInt("a", 1);
        Assert.Equal((7, 7), (Values.GetLong("a", 7), Values.GetLong("a", 7)));
        Values.SetText("a", "one");
        Assert.Single(Log.Recent, line => line.Text.Contains("[a]"));
        Restart();
        Assert.Equal("one", Values.GetText("a"));
    }

    [Fact]
    public void A_file_that_cannot_be_read_once_is_left_alone_and_not_saved_over()
    {
        Values.SetInt("a", 5);
        Bytes();
        // Taken before the restart, so that the new host first opens the archive while the file is
        // locked.
        var path = Values.FilePath;
        Restart();
        using (File.Open(path, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Equal(0, Values.GetInt("a"));
        // The lock is already released here; the 6 must still not be saved, because the archive
        // never learnt what the file held.
        Values.SetInt("a", 6);
        Restart();
        Assert.Equal(5, Values.GetInt("a"));
    }

    /// <summary>
    /// Replacing one big text by another works only if the old record is dropped, as both together
    /// exceed 1 MiB. A second key of that size cannot fit beside the first, so it is refused, and
    /// the refusal must not harm what is stored.
    /// </summary>
    [Fact]
    public void The_file_never_outgrows_what_can_be_loaded()
    {
        Values.SetInt("a", 1);
        Values.SetText("big", new string('x', 600_000));
        Values.SetText("big", new string('x', 600_001));
        Assert.Throws<ArgumentException>(() => Values.SetText("more", new string('x', 600_000)));
        Restart();
        Assert.Equal((1, 600_001), (Values.GetInt("a"), Values.GetText("big")!.Length));
    }

    /// <summary>
    /// Each round opens the archive again, so a lost write would show in the sum 1 + ... + 30 =
    /// 465. The single file at the end means that no guard is left over.
    /// </summary>
    [Fact]
    public void What_was_set_just_before_disposing_or_quitting_is_there_afterwards()
    {
        for (var number = 1; number <= 30; number++)
        {
            Values.SetInt($"{number}", number);
            Values.Dispose();
        }
        Values.SetBool("bought", true);
        Restart();
        Assert.Equal(465, Enumerable.Range(1, 30).Sum(number => Values.GetInt($"{number}")));
        Assert.True(Values.GetBool("bought"));
        Assert.Single(Directory.GetFiles(Values.RootDir));
    }

    [Fact]
    public void A_file_cut_off_or_flipped_anywhere_opens_with_the_records_before_the_damage()
    {
        Values.SetInt("a", 5);
        Values.SetText("b", "x");
        Values.SetText("b", "long");
        var whole = Convert.FromHexString(Bytes());
        var path = Values.FilePath;
        // At each place the file is once cut off and once has that byte inverted. The record of a
        // fills bytes 0 to 13, so from place 14 on it is intact and must give 5.
        for (var place = 0; place < whole.Length; place++)
        {
            foreach (var damaged in (byte[][])[whole[..place], [.. whole[..place], (byte)~whole[place], .. whole[(place + 1)..]]])
            {
                Finish(Values.WaitForCompletion());
                Values.Dispose();
                File.WriteAllBytes(path, damaged);
                // GetInt stands first so that it runs for the early places too, where it must
                // merely not throw.
                Assert.True(Values.GetInt("a") == 5 || place < 14);
            }
        }
    }

    [Fact]
    public void A_guard_copy_is_preferred_and_an_oversized_file_is_set_aside()
    {
        Values.SetInt("a", 5);
        // Written under another name and then moved, so the guard appears whole.
        File.WriteAllBytes(Guard + ".whole", Convert.FromHexString(Bytes()));
        File.Move(Guard + ".whole", Guard);
        File.WriteAllText(Values.FilePath, "half");
        Restart();
        Assert.Equal(5, Values.GetInt("a"));
        Assert.False(File.Exists(Guard));

        // One byte more than 1 MiB, which is too large to load.
        File.WriteAllBytes(Values.FilePath, new byte[0x100001]);
        Restart();
        Assert.Equal(0, Values.GetInt("a"));
        Assert.True(File.Exists(Values.FilePath + ".bad"));
    }

    [Fact]
    public void An_oversized_guard_is_set_aside_and_the_file_stays_in_use()
    {
        Values.SetInt("a", 5);
        Bytes();
        // This guard is too large, so it must not win over the sound file; the second half shows
        // that saving still works.
        File.WriteAllBytes(Guard, new byte[0x100001]);
        Restart();
        Assert.Equal(5, Values.GetInt("a"));
        Assert.True(File.Exists(Guard + ".bad"));

        Values.SetInt("a", 6);
        Restart();
        Assert.Equal(6, Values.GetInt("a"));
    }

    [Fact]
    public void A_failed_write_keeps_the_guard_releases_its_waiters_and_is_made_up_by_the_next_set()
    {
        Values.SetInt("a", 1);
        var good = Bytes();
        // A directory with this name makes the write fail. The wait in Bytes must end all the
        // same, and the guard must hold the last good content.
        var obstacle = Directory.CreateDirectory(Values.FilePath + ".new");
        Values.SetInt("a", 2);
        Bytes();
        Assert.Equal(good, Convert.ToHexString(File.ReadAllBytes(Guard)));
        Assert.NotEmpty(Log.Errors);
        obstacle.Delete();
        // The same value as before the failure, yet it has to be written, since the file does not
        // hold it.
        Values.SetInt("a", 2);
        Restart();
        Assert.Equal(2, Values.GetInt("a"));
    }
}
