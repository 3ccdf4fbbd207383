namespace Vantrel.Engine.Hosting;

/// <summary>Keeps a second copy of the game off the data folder, where both would overwrite the same profile.</summary>
internal static class DataDirectoryLock
{
    private const string FileName = ".lock";

    public static IDisposable Take(string directory)
    {
        var path = Path.Combine(directory, FileName);
        try
        {
            Directory.CreateDirectory(directory);
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (IsHeldByAnother(error))
        {
            var message = $"Vantrel is already running on the data folder {directory}: "
                + "close it first, or choose another folder with --data.";
            throw new CannotStartException(message, error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            var message = $"The data folder {directory} cannot be written: make it writable, or choose another folder with --data.";
            throw new CannotStartException(message, error);
        }
    }

    // "Would block" on Linux and on macOS, and Windows' sharing violation.
    private static bool IsHeldByAnother(IOException error) => error.HResult is 11 or 35 or unchecked((int)0x80070020);
}
