/*
 * Answers from the window and SDL on every read, keeping only the graphics description after it is
 * first asked for.
 */
using Vantrel.Desktop.Rendering.Gpu;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>The monitor that the window is on, and the system's clipboard.</summary>
internal sealed class SystemDisplay(GameWindow window) : IDisplay, IClipboard
{
    public GraphicsFacts Graphics => field ??= Gl.Describe();

    public DisplayMode Mode
    {
        get
        {
            // The rate is rounded to whole hertz, so 59.94 is given as 60.
            var mode = window.MonitorMode;
            return new(mode.w, mode.h, (int)MathF.Round(mode.refresh_rate));
        }
    }

    public bool IsFullScreen
    {
        get => window.IsFullScreen;
        set => window.IsFullScreen = value;
    }

    public string Text
    {
        // Callers get an empty text instead of null.
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }
}
