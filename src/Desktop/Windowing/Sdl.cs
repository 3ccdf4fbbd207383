using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>What window and sound share of SDL: its settings, the start and end of its parts, and its one queue of events.</summary>
internal static unsafe class Sdl
{
    /// <summary>
    /// When starting or stopping the sound takes more frames than this, the device is taken to hang, and events are collected all
    /// the same so that mouse and keyboard keep working.
    /// </summary>
    private const int MostCollectionsPutOff = 15;

    /// <summary>Collecting events touches SDL's sound subsystem, so the sound thread must not start or stop that meanwhile.</summary>
    private static readonly Lock _parts = new();

    private static int _collectionsPutOff;

    public static bool IsOnX11 { get; private set; }
    public static bool IsOnWayland { get; private set; }

    /// <summary>Asks the system, which also knows what the hand does outside the window.</summary>
    public static bool IsLeftButtonDown => (SDL_GetGlobalMouseState(null, null) & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;

    /// <summary>False where that window system has no display.</summary>
    public static bool TryStartVideo(string system)
    {
        LibraryErrors.IgnoreThoseOfX11();
        SetHints();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, system);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            return false;
        IsOnX11 = SDL_GetCurrentVideoDriver() == "x11";
        IsOnWayland = SDL_GetCurrentVideoDriver() == "wayland";
        if (IsOnX11)
            ScreenLock.Watch();
        if (IsOnWayland)
            WaylandConnection.Follow(SDL_GetPointerProperty(SDL_GetGlobalProperties(), SDL_PROP_GLOBAL_VIDEO_WAYLAND_WL_DISPLAY_POINTER, 0));
        return true;
    }

    private static void SetHints()
    {
        SDL_SetAppMetadata("Vantrel"u8, default(Utf8String), "Vantrel"u8);

        // With this extension every quick click arrives twice under window managers that watch clicks, such as Openbox.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);

        // From macOS 14 on the window would open behind the terminal, and without the focus.
        SDL_SetHint(SDL_HINT_MAC_BACKGROUND_APP, "0"u8);

        // The window listens for text all the time, which is no reason to show a keyboard.
        SDL_SetHint(SDL_HINT_ENABLE_SCREEN_KEYBOARD, "0"u8);

        // The game is one window among others, and the program handles its signals itself.
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"u8);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"u8);
    }

    public static void StopVideo()
    {
        WaylandConnection.Forget();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    public static bool TryStartAudio()
    {
        lock (_parts)
            return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>
    /// Frees all sound devices. SDL leaves each one that comes or goes for the main thread to handle, and crashes if that happens only
    /// after this. So the main thread must catch up at the right moment: SDL first stops looking for devices, then ends the streams that
    /// are left, and only then frees the devices. The end of an unused stream tells of that moment. At the end of the game the main
    /// thread handles nothing more, and waits for this.
    /// </summary>
    public static void StopAudio(bool isGameEnding)
    {
        lock (_parts)
        {
            if (!isGameEnding)
            {
                var properties = SDL_GetAudioStreamProperties(SDL_CreateAudioStream(null, null));
                SDL_SetPointerPropertyWithCleanup(properties, "Vantrel.end"u8, 1, &LetMainThreadCatchUp, 0);
            }
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void LetMainThreadCatchUp(nint data, nint value)
    {
        _parts.Exit();
        while (!SDL_RunOnMainThread(&DoNothing, 0, wait_complete: true))
            continue;
        _parts.Enter();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void DoNothing(nint data)
    {
    }

    /// <summary>Fetches the system's events. While the sound starts or stops this is put off, and the events wait in order.</summary>
    public static void CollectEvents()
    {
        if (_parts.TryEnter())
        {
            _collectionsPutOff = 0;
            SDL_PumpEvents();
            _parts.Exit();
        }
        else if (++_collectionsPutOff > MostCollectionsPutOff)
        {
            SDL_PumpEvents();
        }
    }

    public static bool TryTakeEvent(out SDL_Event happened)
    {
        fixed (SDL_Event* next = &happened)
            return SDL_PeepEvents(next, 1, SDL_EventAction.SDL_GETEVENT, 0, (uint)SDL_EventType.SDL_EVENT_LAST) > 0;
    }
}
