/*
 * Starts the real game as a process of its own and listens at the other end of its sound output.
 * HearTheGame returns once a sample other than silence arrives, and the tests then take the device
 * away or exchange it and listen again. The game, the earlier playthrough and the pipe share one
 * temporary folder.
 */
using System.Diagnostics;
using Vantrel.Playtest;
using Vantrel.Workbench;

namespace Vantrel.Desktop.Tests;

/// <summary>
/// The game's sound device is a named pipe here: it goes when its reader does, and hangs for as long as it has none. Where outputs come
/// and go, the pipes are those of a sound server.
/// </summary>
public sealed class SoundDeviceTests : IDisposable
{
    private static readonly TimeSpan _patience = TimeSpan.FromMinutes(1);

    /// <summary>
    /// Comes first because it skips the test where there is no Linux, before a folder is created.
    /// </summary>
    private readonly VirtualScreen _screen = OwnScreen.Start();
    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("vantrel-");
    private Process? _game;

    private string Pipe => Path.Combine(_data.FullName, "sound");

    [Fact]
    public async Task The_music_returns_when_a_device_is_there_again()
    {
        MeetTheMusic();
        StartGameOnPipe();
        // The new pipe is laid while the old one is still being read. So when the reader goes and
        // the game loses its device, another already waits at the same path.
        await using (await HearTheGame())
            LayPipe();

        await using var second = await HearTheGame();
    }

    [Fact]
    public async Task The_music_follows_from_output_to_output()
    {
        MeetTheMusic();
        using var server = new SoundServer(_data.FullName);
        server.ChangeOutputTo(Pipe);
        StartGame(server.Address);
        await using (await HearTheGame())
        {
            for (var change = 0; change < 20; change++)
                server.ChangeOutputTo(Pipe);
        }

        await using var last = await HearTheGame();
    }

    [Fact]
    public void A_device_that_hangs_holds_up_neither_the_start_nor_the_end()
    {
        var game = StartGameOnPipe();
        // Process.Kill would end the game by force, whereas TERM lets it shut down and return an
        // exit code. Nobody has opened the pipe for reading, so its sound is still stuck.
        Process.Start("sh", ["-c", $"kill -TERM {game.Id}"]).WaitForExit();

        Assert.True(game.WaitForExit(_patience));
        Assert.Equal(ExitCode.Success, game.ExitCode);
    }

    /// <summary>A new player hears no music until the first dialog is answered.</summary>
    private void MeetTheMusic()
    {
        using var earlier = Playthrough.Start(new() { Level = 5, DataDirectory = _data.FullName, FirstScene = null });
        earlier.Run();
    }

    private Process StartGameOnPipe()
    {
        // The pipe must exist first, or SDL's disk driver would create an ordinary file there.
        LayPipe();
        return StartGame(("SDL_AUDIO_DRIVER", "disk"), ("SDL_AUDIO_DISK_OUTPUT_FILE", Pipe));
    }

    /// <summary>Returns once the game has printed its first line.</summary>
    private Process StartGame(params (string Key, string Value)[] soundSettings)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(PlayOptions).Assembly.Location, "--data", _data.FullName])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };

        // With this, ./test silences the windows of all other tests.
        start.Environment.Remove("SDL_AUDIO_DRIVER");
        foreach (var (key, value) in soundSettings)
            start.Environment[key] = value;
        _game = Process.Start(start)!;
        // Both outputs are read to the end, since a full buffer would block the game.
        _game.BeginErrorReadLine();
        Assert.True(_game.StandardOutput.ReadLineAsync().Wait(_patience));
        _game.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
        return _game;
    }

    private void LayPipe()
    {
        // Renaming replaces the pipe in one step, so the path is never empty, and whoever holds
        // the old pipe keeps it.
        Process.Start("mkfifo", [$"{Pipe}.new"]).WaitForExit();
        File.Move($"{Pipe}.new", Pipe, overwrite: true);
    }

    private async Task<FileStream> HearTheGame()
    {
        var heard = Task.Run(ListenUntilItSounds);
        // Opening a pipe blocks until someone writes to it, so listening runs in a task, and a
        // game that ends early fails the test at once.
        await Task.WhenAny(heard, _game!.WaitForExitAsync()).WaitAsync(_patience);
        Assert.False(_game.HasExited, "The game has ended.");
        return await heard;
    }

    private FileStream ListenUntilItSounds()
    {
        var heard = new FileStream(Pipe, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        int level;
        // Zero bytes are silence. The loop also ends at -1, when the writer has closed the pipe,
        // which the assertion reports.
        do
            level = heard.ReadByte();
        while (level == 0);
        Assert.NotEqual(-1, level);
        return heard;
    }

    public void Dispose()
    {
        // The game must be gone before its screen and its data folder are taken away.
        _game?.Kill();
        _game?.WaitForExit();
        _game?.Dispose();
        _screen.Dispose();
        _data.Delete(recursive: true);
    }
}
