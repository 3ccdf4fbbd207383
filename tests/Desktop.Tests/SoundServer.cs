using System.Diagnostics;

namespace Vantrel.Desktop.Tests;

/// <summary>A PulseAudio server of one's own, whose outputs are named pipes. It ends by itself when it has long been unused.</summary>
internal sealed class SoundServer : IDisposable
{
    private readonly string _folder;
    private readonly Process _process;
    private string? _output;

    public SoundServer(string folder)
    {
        Assert.SkipWhen(HasCommand("pipewire-pulse") && !HasCommand("pulseaudio"), "PulseAudio cannot be installed beside PipeWire.");
        _folder = folder;

        // A daemon would outlive an interrupted test. No unheard output stands in while there is no other.
        _process = Start("pulseaudio", "-n", "--daemonize=no", "--use-pid-file=no", "--exit-idle-time=300", "--log-target=null",
            "--load=module-native-protocol-unix auth-anonymous=1");
        Assert.True(SpinWait.SpinUntil(() => File.Exists($"{_folder}/native"), TimeSpan.FromMinutes(1)));
    }

    private static bool HasCommand(string name) =>
        Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, name))) == true;

    /// <summary>What a program needs in its environment to play here.</summary>
    public (string Key, string Value) Address => ("PULSE_SERVER", $"unix:{_folder}/native");

    /// <summary>Takes away the output that there is, and brings another one at once, as a headset does when a call comes.</summary>
    public void ChangeOutputTo(string pipe)
    {
        if (_output is not null)
            Run("pactl", "unload-module", _output);
        _output = Run("pactl", "load-module", "module-pipe-sink", $"file={pipe}");
    }

    private Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["PULSE_RUNTIME_PATH"] = _folder;
        start.Environment[Address.Key] = Address.Value;
        return Process.Start(start)!;
    }

    private string Run(string program, params string[] arguments)
    {
        using var process = Start(program, arguments);
        var printed = process.StandardOutput.ReadToEnd().Trim();
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
        return printed;
    }

    public void Dispose()
    {
        Run("pactl", "exit");
        _process.Dispose();
    }
}
