/*
 * Starts the game as a child process and checks its refusals, its console lines and how it ends on
 * a signal; the tests of taps and of the crash report stay in this process. Play builds the
 * command around the test's own data folder, and the analytics file that appears there shows that
 * the game is running. Signal asks it to end, and EndsInTime bounds the wait and kills a game that
 * hangs.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Vantrel.Desktop.Tests;

public sealed class WindowTests : IDisposable
{
    /// <summary>
    /// X display n listens on TCP port 6000 + n, so a listener on port 46000 is display 40000.
    /// </summary>
    private const int FirstDisplayPort = 6000;
    private static readonly TimeSpan _patience = TimeSpan.FromMinutes(1);

    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("vantrel-");

    [Fact]
    public void Taps_between_two_frames_are_not_lost_and_land_where_the_view_is()
    {
        using var screen = OwnScreen.Start();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(1000, 960) });
        List<Vector2> clicks = [];
        var action = new ClickAction();
        action.Enable();
        action.Performed.AddListener(() => clicks.Add(Pointer.Position));
        session.Host.Start();
        // One frame runs before the taps, so that all of them fall between this frame and the
        // next.
        session.Host.RunFrame();

        // The window is centred on a screen of 1200 x 2000, so its view begins at (330, 520). The first tap is in the bar beside it.
        Process.Start("xdotool", "mousemove 200 1000 click 1 mousemove 430 720 click 1 mousemove 800 1400 click 1").WaitForExit();
        for (var end = Clock.RealTime + 60; clicks.Count < 2 && Clock.RealTime < end;)
            session.Host.RunFrame();

        // The window begins at (100, 520) and its view at x = 330. The tap at (430, 720) is thus
        // 100 from the left and 960 - 200 = 760 from the bottom, less half a pixel. The tap at x =
        // 200 lies left of the view and must not appear.
        Assert.Equal([new(100.5f, 759.5f), new(470.5f, 79.5f)], clicks);
    }

    [Fact]
    public void Each_bad_condition_gets_one_sentence_with_its_remedy()
    {
        OwnScreen.SkipTestElsewhere();
        var file = Path.Combine(_data.FullName, "file");
        File.WriteAllText(file, "");
        // Child processes inherit these variables, so from here on the game finds no display until
        // OwnScreen.Start below provides one.
        Environment.SetEnvironmentVariable("DISPLAY", null);
        Environment.SetEnvironmentVariable("WAYLAND_DISPLAY", null);

        AssertRefused(Play("--fast"), "use --data");
        AssertRefused(Play("--size", "3x"), "like 540x960");
        AssertRefused(Play("--data"), "needs a value");
        // Play has already passed a --data, so the later one must win. Nothing can be created
        // below a regular file, whatever rights the user has.
        AssertRefused(Play("--data", Path.Combine(file, "below")), "cannot be written");
        AssertRefused(Play(), "no display");
        // There is still no display here, so the game must look at the folder's lock before it
        // looks for a screen.
        using (Host.Headless(new() { DataDirectory = _data.FullName }))
            AssertRefused(Play(), "already running");
        using var screen = OwnScreen.Start();
        var withOldDriver = Play();
        // Mesa then reports OpenGL 2.1. The screen above is needed, or the game would stop at the
        // missing display.
        withOldDriver.Environment["MESA_GL_VERSION_OVERRIDE"] = "2.1";
        AssertRefused(withOldDriver, "OpenGL 3.3");
    }

    private static void AssertRefused(ProcessStartInfo start, string remedy)
    {
        using var game = Process.Start(start)!;
        EndsInTime(game);

        // Single also fails on a second line, such as a stack trace.
        Assert.Contains(remedy, Assert.Single(game.StandardError.ReadToEnd().Trim().Split('\n')));
        Assert.Equal(ExitCode.CannotStart, game.ExitCode);
    }

    [Theory]
    [InlineData("TERM")]
    [InlineData("HUP")]
    public void A_player_reads_only_where_the_data_lie_and_a_signal_ends_the_game_cleanly(string signal)
    {
        using var screen = OwnScreen.Start();

        // Under nohup the game would inherit that a hang-up is to be ignored.
        string[] command = ["--default-signal", "dotnet", .. Play().ArgumentList];
        var start = new ProcessStartInfo("env", command) { RedirectStandardOutput = true, RedirectStandardError = true };

        // A desktop that has ended may leave its name behind.
        start.Environment["WAYLAND_DISPLAY"] = "gone";
        using var game = Process.Start(start)!;
        TerminateOnceStarted(game, signal);

        Assert.EndsWith($"keeps its data in {_data.FullName}.", Assert.Single(game.StandardOutput.ReadToEnd().Trim().Split('\n')));
        Assert.Equal(("", ExitCode.Success), (game.StandardError.ReadToEnd(), game.ExitCode));
    }

    [Fact]
    public async Task A_signal_ends_the_game_even_when_its_display_hangs()
    {
        OwnScreen.SkipTestElsewhere();

        // This display takes the game's call and never answers.
        using var display = new TcpListener(IPAddress.Loopback, 0);
        display.Start();
        var start = Play();
        start.Environment["DISPLAY"] = $"127.0.0.1:{((IPEndPoint)display.LocalEndpoint).Port - FirstDisplayPort}";
        using var game = Process.Start(start)!;
        // Once the call is accepted the game is waiting for an answer. The connection must stay
        // open until the end, because closing it would end the hang.
        using var call = await display.AcceptTcpClientAsync().WaitAsync(_patience);
        Signal(game, "TERM");

        Assert.True(EndsInTime(game), "The game had to be killed.");
    }

    [Theory]
    [InlineData(">/dev/full 2>&1")]
    [InlineData(">&- 2>&-")]
    public void The_game_plays_on_when_its_console_takes_no_lines(string redirection)
    {
        using var screen = OwnScreen.Start();
        // exec puts the game in the shell's place, so that the signal and the exit code are the
        // game's. The second "sh" only fills $0, which "$@" leaves out.
        using var game = Process.Start("sh", ["-c", $"exec dotnet \"$@\" {redirection}", "sh", .. Play("--internal").ArgumentList]);
        TerminateOnceStarted(game);

        Assert.Equal(ExitCode.Success, game.ExitCode);
    }

    /// <summary>Waits for the first analytics event, because by then the game has written many log lines.</summary>
    private void TerminateOnceStarted(Process game, string signal = "TERM")
    {
        var events = Path.Combine(_data.FullName, "analytics.jsonl");
        // At most 1200 looks of 0.1 s, so about two minutes. Waiting for the exit serves as the
        // pause, and a game that ends early ends the loop.
        for (var look = 0; look < 1200 && !File.Exists(events) && !game.HasExited; look++)
            game.WaitForExit(TimeSpan.FromSeconds(0.1));
        Signal(game, signal);
        EndsInTime(game);
        // Checked only now, so that a failure leaves no game running.
        Assert.True(File.Exists(events), "The game did not get as far as its first event.");
    }

    /// <summary>
    /// Process.Kill would send SIGKILL, which a game cannot handle; the shell's kill sends the
    /// signal by name.
    /// </summary>
    private static void Signal(Process game, string signal) => Process.Start("sh", ["-c", $"kill -{signal} {game.Id}"]).WaitForExit();

    /// <summary>Kills a game that does not.</summary>
    private static bool EndsInTime(Process game)
    {
        var hasEnded = game.WaitForExit(_patience);
        if (!hasEnded)
            game.Kill();
        return hasEnded;
    }

    [Fact]
    public void A_crash_report_holds_the_first_error_and_the_latest_log_lines()
    {
        using var host = Host.Headless();
        using var crashes = new CrashReporter(_data.FullName);
        Log.Info("The last thing that happened");
        crashes.Report(new InvalidOperationException("What went wrong"));
        crashes.Report(new InvalidOperationException("What came of it"));

        var report = File.ReadAllText(Path.Combine(_data.FullName, CrashReporter.FileName));
        // (?s) lets the dot match line breaks. The first error must still be there after the
        // second report, and ahead of the log lines.
        Assert.Matches("(?s)What went wrong.*The last thing that happened", report);
    }

    /// <summary>
    /// The options follow the default --data, so a test can override it or leave a last option
    /// without its value.
    /// </summary>
    private ProcessStartInfo Play(params string[] options) =>
        new("dotnet", [typeof(PlayOptions).Assembly.Location, "--data", _data.FullName, .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };

    public void Dispose() => _data.Delete(recursive: true);
}
