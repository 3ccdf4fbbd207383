using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>
/// Chooses between the two window systems of Linux. X11 comes first, because it tells of minimising and always draws a title bar. But
/// some Wayland desktops let X11 programs draw too few pixels and enlarge the picture, which blurs it.
/// </summary>
public static class WindowSystem
{
    private const string Wayland = "wayland";
    private const string AnyOther = "windows,cocoa,x11";
    private const string X11Library = "libX11.so.6";

    /// <summary>Monitors are measured in whole units, so the pixels in a unit may come out a little too few.</summary>
    private const float LeastShare = 0.99f;

    /// <summary>What SDL should try, one after the other. Left to itself, it would play on unseen where there is no display.</summary>
    internal static string[] InOrder()
    {
        if (!HasWayland)
            return [AnyOther];
        return IsSharperOnWayland() ? [Wayland, AnyOther] : [AnyOther, Wayland];
    }

    /// <summary>Wayland is asked only where its socket is, as it complains on the console elsewhere.</summary>
    private static bool HasWayland => Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 } socket
        && File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "", socket));

    private static bool IsSharperOnWayland()
    {
        // Many Wayland desktops leave the title bar to the program, and SDL leaves it to this library.
        if (!NativeLibrary.TryLoad("libdecor-0.so.0", out _))
            return false;
        var monitors = MonitorsOnWayland();
        return monitors.Any(monitor => monitor.Density > 1) && IsEnlarged(WidthOnX11(), monitors);
    }

    private static MonitorFacts[] MonitorsOnWayland()
    {
        // Only a window needs the library for title bars, which takes longer to load than all the rest.
        SDL_SetHint(SDL_HINT_VIDEO_WAYLAND_ALLOW_LIBDECOR, "0"u8);
        var hasStarted = Sdl.TryStartVideo(Wayland);
        SDL_ResetHint(SDL_HINT_VIDEO_WAYLAND_ALLOW_LIBDECOR);
        if (!hasStarted)
            return [];
        var monitors = MonitorFacts.All();
        Sdl.StopVideo();
        return monitors;
    }

    /// <summary>Whether a monitor has more pixels than X11 programs may draw on it. X11 has one scale for all monitors.</summary>
    public static bool IsEnlarged(int widthOnX11, MonitorFacts[] monitors)
    {
        var units = monitors.Max(monitor => monitor.Bounds.x + monitor.Bounds.w) - monitors.Min(monitor => monitor.Bounds.x);
        return (float)widthOnX11 / units < monitors.Max(monitor => monitor.Density) * LeastShare;
    }

    /// <summary>The pixels from the left of all monitors to the right. SDL tells it too, but first reads long tables for the keyboard.</summary>
    private static int WidthOnX11()
    {
        var display = NativeLibrary.TryLoad(X11Library, out _) ? XOpenDisplay(0) : 0;
        if (display == 0)
            return 0;
        var width = XDisplayWidth(display, 0);
        _ = XCloseDisplay(display);
        return width;
    }

    [DllImport(X11Library)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11Library)]
    private static extern int XDisplayWidth(nint display, int screen);

    [DllImport(X11Library)]
    private static extern int XCloseDisplay(nint display);
}
