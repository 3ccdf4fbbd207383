using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Windowing;

/// <summary>SDL's connection to a Wayland desktop. Any thread may ask whether it is lost, even while the main thread hangs in it.</summary>
internal static class WaylandConnection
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

    public static void Follow(nint display)
    {
        lock (_gate)
            _display = display;
    }

    /// <summary>To be called before SDL closes the connection.</summary>
    public static void Forget() => Follow(0);

    [DllImport("libwayland-client.so.0", EntryPoint = "wl_display_get_error")]
    private static extern int ReadError(nint display);
}
