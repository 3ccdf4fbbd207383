using SDL;
using Vantrel.Desktop.Rendering.Gpu;
using static SDL.SDL3;

namespace Vantrel.Desktop.Windowing;

/// <summary>The native window and its OpenGL context. A process has one at a time.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    public const int LeastWidth = 180;
    public const int LeastHeight = 320;

    private const SDL_WindowFlags Traits = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN
        | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    private static readonly Color _probeColor = Color.Hex(0x000040);

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;

    private GameWindow(PixelSize? size)
    {
        var hasDisplay = false;
        foreach (var system in WindowSystem.InOrder())
        {
            if (!Sdl.TryStartVideo(system))
                continue;
            hasDisplay = true;
            AskForOpenGl();
            var place = WindowPlace.For(size);
            _window = SDL_CreateWindow("Vantrel"u8, place.w, place.h, Traits);
            _context = _window is null ? null : TryCreateContext(_window);
            if (_context is not null)
            {
                SDL_SetWindowPosition(_window, place.x, place.y);
                Gl.Load(name => SDL_GL_GetProcAddress(name));
                return;
            }
            Sdl.StopVideo();
        }
        var packages = OperatingSystem.IsLinux() ? " (on Debian and Ubuntu: libgl1 and libgl1-mesa-dri)" : "";
        throw new CannotStartException(hasDisplay
            ? $"Vantrel needs OpenGL 3.3: install or update the graphics driver{packages}."
            : "Vantrel finds no display: start it from a desktop session.");
    }

    /// <summary>In pixels, which on a high-density screen may be more than the units that the pointer counts.</summary>
    public Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new(width, height);
        }
    }

    /// <summary>The lower left corner of the game's view, which is centred between bars.</summary>
    public Vector2 ViewCorner => Vector2.Truncate((Size - Screen.Size) / 2);

    /// <summary>
    /// Wayland does not report minimising, nor a Mac that the player has hidden the program, so there a window that is out of sight
    /// counts as minimised.
    /// </summary>
    public bool IsMinimised => Is(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)
        || ((Sdl.IsOnWayland || OperatingSystem.IsMacOS()) && Is(SDL_WindowFlags.SDL_WINDOW_OCCLUDED));

    /// <summary>Wayland gives the focus to no window where there is no keyboard.</summary>
    public bool HasFocus => Is(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) || (Sdl.IsOnWayland && !SDL_HasKeyboard());

    /// <summary>A window without a border over the whole monitor, whose mode stays as it is.</summary>
    public bool IsFullScreen
    {
        get => Is(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set => SDL_SetWindowFullscreen(_window, value);
    }

    /// <summary>Of the monitor that the window is on. Empty where the system does not tell it.</summary>
    public SDL_DisplayMode MonitorMode
    {
        get
        {
            var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(_window));
            return mode is null ? default : *mode;
        }
    }

    /// <summary>Whether a frame is still there to be painted over once it has been presented.</summary>
    public bool KeepsPixels { get; private set; }

    private bool Is(SDL_WindowFlags state) => (SDL_GetWindowFlags(_window) & state) != 0;

    public static GameWindow Hidden() => new(new(LeastWidth, LeastHeight));

    public static GameWindow Show(PixelSize? size)
    {
        var shown = new GameWindow(size);
        SDL_SetWindowMinimumSize(shown._window, LeastWidth, LeastHeight);

        // The window is still hidden during this test. Wayland presents nothing of a hidden window, so the test is for X11 only.
        shown.KeepsPixels = Gl.IsSoftware && Sdl.IsOnX11 && shown.PresentsByCopying();
        SDL_ShowWindow(shown._window);
        SDL_StartTextInput(shown._window);
        Sdl.CollectEvents();
        return shown;
    }

    private static void AskForOpenGl()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);

        // A Mac offers this version of OpenGL only as a forward-compatible context.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);

        // The window needs no depth buffer, because meshes are drawn into pictures that have their own.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
    }

    /// <summary>Windows without a graphics driver has OpenGL 1.1, and gives that whatever is asked for.</summary>
    private static SDL_GLContextState* TryCreateContext(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context is null || SDL_GL_GetProcAddress("glGenSamplers"u8) != 0)
            return context;
        SDL_GL_DestroyContext(context);
        return null;
    }

    /// <summary>
    /// Tests whether a presented frame stays in the buffer, which OpenGL does not promise. Two colours are presented and a pixel
    /// is read back: a driver that swaps two buffers gives the first colour, and one that copies gives the second.
    /// </summary>
    private bool PresentsByCopying()
    {
        foreach (var color in (Color[])[Color.White, _probeColor])
        {
            Gl.Clear(color);
            Present();
        }
        var pixel = new byte[Texture.BytesPerPixel];
        Gl.ReadPixels(1, 1, pixel);
        return pixel is [0, _, > 0, _];
    }

    /// <summary>Takes a square of RGBA pixels that are not premultiplied.</summary>
    public void SetIcon(nint pixels, int side)
    {
        var icon = SDL_CreateSurfaceFrom(side, side, SDL_PIXELFORMAT_RGBA32, pixels, side * Texture.BytesPerPixel);
        SDL_SetWindowIcon(_window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>From the pointer's place, in the window's units from its upper left corner, to the middle of a pixel of the view.</summary>
    public Vector2 ToScreenPoint(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        return new Vector2(MathF.Floor(x * density) + 0.5f, Size.Y - MathF.Floor(y * density) - 0.5f) - ViewCorner;
    }

    /// <summary>Where the pointer is now. A window that moves or changes its size below a pressed one hears nothing of its new place.</summary>
    public Vector2 PointerPlace
    {
        get
        {
            float x, y;
            int left, top;
            SDL_GetGlobalMouseState(&x, &y);
            SDL_GetWindowPosition(_window, &left, &top);
            return ToScreenPoint(x - left, y - top);
        }
    }

    /// <summary>Lets each frame stay in sight for that many refreshes before the next one is presented.</summary>
    public static void WaitForRefreshes(int count) => SDL_GL_SetSwapInterval(count);

    public void Present()
    {
        Gl.HandOver();
        SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        Sdl.StopVideo();
    }
}
