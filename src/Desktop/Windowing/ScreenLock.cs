using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Vantrel.Desktop.Windowing;

/// <summary>
/// Tells of a locked screen under X11. The lock leaves the focus where it is but takes the keyboard, which SDL passes over, because a key of
/// the desktop's own, such as one for the volume, does the same while it is held.
/// </summary>
internal static unsafe class ScreenLock
{
    private const double LongestKeyPress = 2;
    private const int ButtonPress = 4, FocusIn = 9, FocusOut = 10;
    private const int NotifyGrab = 1, NotifyWhileGrabbed = 3;

    private static double? _keyboardTakenAt;

    public static bool IsOn => Clock.RealTime - _keyboardTakenAt > LongestKeyPress;

    public static void Watch()
    {
        _keyboardTakenAt = null;
        SDL3.SDL_SetX11EventHook(&OnEvent, 0);
    }

    /// <summary>
    /// The focus may also arrive behind the lock, when another window closes there. And the lock's end is not always told: without a window
    /// manager the game never hears of it if the pointer has left the window meanwhile. A click shows that the player is back.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint data, nint happened)
    {
        var change = (FocusChange*)happened;
        if (*change is { Type: FocusOut, Mode: NotifyGrab } or { Type: FocusIn, Mode: NotifyWhileGrabbed })
            _keyboardTakenAt = Clock.RealTime;
        else if (change->Type is FocusIn or FocusOut or ButtonPress)
            _keyboardTakenAt = null;
        return true;
    }

    /// <summary>X11's own structure.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct FocusChange
    {
        public readonly int Type;
        private readonly nuint _serial;
        private readonly int _isSent;
        private readonly nint _display;
        private readonly nuint _window;
        public readonly int Mode;
    }
}
