using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Vantrel.Workbench;

/// <summary>An X server of its own for a Linux machine without a display, such as a build server.</summary>
internal sealed class VirtualScreen(Process server) : IDisposable
{
    /// <summary>Null where there is a display already.</summary>
    public static VirtualScreen? StartIfNeeded()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
            return null;
        var server = StartServer();
        var number = server.StandardOutput.ReadLine()
            ?? throw new CannotStartException("The virtual screen did not start: run Xvfb by hand to see why.");

        // The runtime keeps an environment of its own, which native libraries do not see.
        Environment.SetEnvironmentVariable("DISPLAY", $":{number}");
        _ = SetNativeVariable("DISPLAY", $":{number}", 1);

        // The game could otherwise prefer a real screen.
        Environment.SetEnvironmentVariable("WAYLAND_DISPLAY", null);
        return new(server);
    }

    private static Process StartServer()
    {
        try
        {
            // With "-terminate" the server ends with its last client, even if this process is killed.
            var server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1200x2000x24 -nolisten tcp -terminate")
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            server.BeginErrorReadLine();
            return server;
        }
        catch (Win32Exception error)
        {
            throw new CannotStartException(
                "There is no display and no virtual one: install Xvfb (on Debian and Ubuntu: xvfb and libgl1-mesa-dri).", error);
        }
    }

    public void Dispose()
    {
        if (!server.WaitForExit(TimeSpan.FromSeconds(1)))
            server.Kill();
        server.Dispose();
        Environment.SetEnvironmentVariable("DISPLAY", null);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetNativeVariable(string name, string value, int overwrite);
}
