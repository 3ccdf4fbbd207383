using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>The open window's connection to a Wayland desktop. Any thread may ask about it, while the main thread hangs in it.</summary>
internal static unsafe class WaylandConnection
{
    private static readonly Lock _gate = new();
    private static nint _display;

    public static bool IsLost
    {
        get
        {
            lock (_gate)
                return _display != 0 && ReadError(_display) != 0;
        }
    }

    /// <summary>On other window systems there is none to follow.</summary>
    public static void Follow(SDL_Window* window) =>
        Follow(SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0));

    /// <summary>To be called before SDL closes the connection.</summary>
    public static void Forget() => Follow(0);

    private static void Follow(nint display)
    {
        lock (_gate)
            _display = display;
    }

    [DllImport("libwayland-client.so.0", EntryPoint = "wl_display_get_error")]
    private static extern int ReadError(nint display);
}
