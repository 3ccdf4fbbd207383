using System.Diagnostics;
using SDL;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Windowing;

/// <summary>The computer's clock, and the window's monitor and driver.</summary>
internal sealed class PacedWindow(GameWindow window) : IPacedScreen
{
    private readonly Stopwatch _watch = Stopwatch.StartNew();

    public TimeSpan Now => _watch.Elapsed;

    public TimeSpan ProcessorTime => Environment.CpuUsage.TotalTime;

    public float RefreshRate => window.MonitorMode.refresh_rate;

    public int MostCounted => Sdl.IsOnWayland ? 1 : int.MaxValue;

    /// <summary>.NET sleeps for whole milliseconds only, which would be seen at high rates.</summary>
    public void Sleep(TimeSpan time)
    {
        if (!Gl.IsSoftware)
            Gl.Api.Flush();
        SDL3.SDL_DelayNS((ulong)time.TotalNanoseconds);
    }

    public void WaitForRefreshes(int count) => GameWindow.WaitForRefreshes(count);

    public void Finish() => Gl.Api.Finish();
}
