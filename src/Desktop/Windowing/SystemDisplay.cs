using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Windowing;

/// <summary>The monitor that the window is on, and the system's clipboard.</summary>
internal sealed class SystemDisplay : IDisplay, IClipboard
{
    public GraphicsFacts Graphics => field ??= Gl.Describe();

    public DisplayMode Mode
    {
        get
        {
            int monitor = Raylib.GetCurrentMonitor();
            return new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor), Raylib.GetMonitorRefreshRate(monitor));
        }
    }

    /// <summary>A window without a border over the whole monitor, whose mode stays as it is.</summary>
    public bool IsFullScreen
    {
        get => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);
        set
        {
            if (value != IsFullScreen)
                Raylib.ToggleBorderlessWindowed();
        }
    }

    public string Text
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }
}
