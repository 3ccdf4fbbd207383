using System.Diagnostics;

namespace Vantrel.Desktop.Tests;

/// <summary>
/// Openbox on the current screen. Like most of its kind it catches each click first and then plays it back to the window.
/// </summary>
internal sealed class WindowManager : IDisposable
{
    private readonly Process _process = Process.Start(new ProcessStartInfo("openbox", ["--sm-disable", "--startup", "echo ready"])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;

    public WindowManager()
    {
        while (_process.StandardOutput.ReadLine() is not "ready" and var line)
            Assert.NotNull(line);
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}
