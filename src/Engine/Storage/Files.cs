using System.Runtime.CompilerServices;
using System.Text;

namespace Vantrel.Engine.Storage;

/// <summary>
/// The player's data directory, and the one way of replacing a file so that a crash leaves either the old or the new one.
/// </summary>
public static class Files
{
    /// <summary>Never ".tmp": object archives would take such a file for their guard copy.</summary>
    public const string ScratchEnding = ".new";
    public const string DamagedEnding = ".bad";

    private static readonly Lock _writing = new();
    private static int _appending;
    private static readonly HostLocal<Action?> _beforeWrite = new(static () => null);

    /// <summary>
    /// Called before each write of a whole file, while no other can begin. The data directory then holds what a crash would leave, for
    /// a playtest to look at.
    /// </summary>
    public static Action? BeforeWrite
    {
        get => _beforeWrite.Value;
        set => _beforeWrite.Value = value;
    }

    /// <summary>Whether a file is being written. On a slow disk that may take seconds.</summary>
    public static bool IsWriting
    {
        get
        {
            if (Volatile.Read(ref _appending) > 0 || !_writing.TryEnter())
                return true;
            _writing.Exit();
            return false;
        }
    }

    public static string DataDirectory => Host.Current.DataDirectory;

    public static string PathOf(string name) => Path.Combine(DataDirectory, name);

    public static void WriteWhole(string path, string text) => WriteWhole(path, Encoding.UTF8.GetBytes(text));

    public static void WriteWhole(string path, ReadOnlySpan<byte> bytes)
    {
        var scratch = path + ScratchEnding;
        lock (_writing)
        {
            if (Holds(path, bytes))
                return;
            BeforeWrite?.Invoke();
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            using (var stream = File.Create(scratch))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }
            File.Move(scratch, path, overwrite: true);
        }
    }

    /// <summary>
    /// Adds to the end of a file, which other programs may read meanwhile. One that would grow beyond the limit is first moved away. This
    /// waits for no other write.
    /// </summary>
    public static void Append(string path, ReadOnlySpan<byte> bytes, int mostBytes, string pathOfFull)
    {
        Interlocked.Increment(ref _appending);
        try
        {
            if (new FileInfo(path) is { Exists: true } file && file.Length + bytes.Length > mostBytes)
                File.Move(path, pathOfFull, overwrite: true);
            using var stream = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
            stream.Write(bytes);
        }
        finally
        {
            Interlocked.Decrement(ref _appending);
        }
    }

    /// <summary>Whether the file already holds these bytes. Checking takes microseconds; a flushed write takes much of a frame.</summary>
    private static bool Holds(string path, ReadOnlySpan<byte> bytes) =>
        new FileInfo(path) is { Exists: true } file && file.Length == bytes.Length && bytes.SequenceEqual(File.ReadAllBytes(path));

    /// <summary>Renames a file that cannot be understood to its name + ".bad". One set aside earlier is kept too, under a number.</summary>
    /// <returns>False, with a line in the log, when the file is still in its place.</returns>
    public static bool SetAside(string path) => SetAside(path, File.Move);

    /// <summary>Sets a copy aside and leaves the file in its place, for one whose readable part stays in use.</summary>
    public static bool SetCopyAside(string path) => SetAside(path, File.Copy);

    private static bool SetAside(string path, Action<string, string> transfer)
    {
        var target = path + DamagedEnding;
        return Attempt(() =>
        {
            if (File.Exists(target))
                File.Move(target, FirstFreeName(target));
            transfer(path, target);
            Log.Warning($"\"{path}\" is damaged and is set aside as \"{Path.GetFileName(target)}\".");
        });
    }

    private static string FirstFreeName(string path) =>
        Enumerable.InfiniteSequence(1, 1).Select(number => $"{path}.{number}").First(name => !Path.Exists(name));

    /// <summary>
    /// Runs file work whose failure must not stop the game: an error of the disk is logged and gives false. It is never inlined, so that
    /// the logged stack always tells that the error ended here.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static bool Attempt(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (IsDiskError(error))
        {
            Log.Exception(error);
            return false;
        }
    }

    public static bool IsDiskError(Exception error) => error is IOException or UnauthorizedAccessException;
}
