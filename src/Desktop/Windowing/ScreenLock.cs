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
    private const int FocusIn = 9, FocusOut = 10;
    private const int NotifyGrab = 1;

    private static double? _keyboardTakenAt;

    public static bool IsOn => Clock.RealTime - _keyboardTakenAt > LongestKeyPress;

    public static void Watch()
    {
        _keyboardTakenAt = null;
        SDL3.SDL_SetX11EventHook(&OnEvent, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint data, nint happened)
    {
        var change = (FocusChange*)happened;
        if (change->Type is FocusIn or FocusOut)
            _keyboardTakenAt = *change is { Type: FocusOut, Mode: NotifyGrab } ? Clock.RealTime : null;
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
