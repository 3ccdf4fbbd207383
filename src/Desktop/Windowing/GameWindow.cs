using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Windowing;

/// <summary>The native window and its OpenGL context. A process has one at a time.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    public const int LeastWidth = 180;
    public const int LeastHeight = 320;

    private const float ShareOfScreenHeight = 0.9f;

    /// <summary>The numbers stand for: no OpenGL at all, not this version of it, no fitting pixel format.</summary>
    private static readonly string[] _graphicsFailures = ["Error: 65542", "Error: 65543", "Error: 65545", "Failed to initialize"];

    private static readonly Color _probeColor = Color.Hex(0x000040);

    private GameWindow(ConfigFlags flags)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&OnLibraryWarning);
        Raylib.SetConfigFlags(flags | ConfigFlags.HiddenWindow);
        Raylib.InitWindow(540, 960, "Vantrel");
        Raylib.SetExitKey(KeyboardKey.Null);
    }

    /// <summary>In pixels, which on a high-density Mac are more than the units that the pointer counts.</summary>
    public Vector2 Size => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>The lower left corner of the game's view, which is centred between bars.</summary>
    public Vector2 ViewCorner => Vector2.Truncate((Size - Screen.Size) / 2);

    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool HasFocus => Raylib.IsWindowFocused();
    public bool WasClosed { get; private set; }

    /// <summary>Whether a frame is still there to be painted over once it has been presented.</summary>
    public bool KeepsPixels { get; private set; }

    public static GameWindow Hidden() => new(default);

    public static GameWindow Show(PixelSize? size)
    {
        // Without "always run" the library stops the loop while minimised, and the game would never hear of it.
        var flags = ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.VSyncHint;

        // Elsewhere a window counts real pixels by itself.
        var window = new GameWindow(OperatingSystem.IsMacOS() ? flags | ConfigFlags.HighDpiWindow : flags);
        Raylib.SetWindowMinSize(LeastWidth, LeastHeight);
        Place(size);
        window.KeepsPixels = Gl.IsSoftware && window.PresentsByCopying();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        window.PollEvents();
        return window;
    }

    /// <summary>OpenGL promises nothing here, so it is tried: a driver that swaps two buffers gives the older one back.</summary>
    private bool PresentsByCopying()
    {
        foreach (var color in (Color[])[Color.White, _probeColor])
        {
            Gl.Clear(color);
            Present();
        }
        byte* pixel = Rlgl.ReadScreenPixels(1, 1);
        bool isLatest = pixel[0] == 0 && pixel[2] > 0;
        Raylib.MemFree(pixel);
        return isLatest;
    }

    private static void Place(PixelSize? wanted)
    {
        int monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        int unit = Math.Max(LeastHeight / 16, (int)Math.Min(screen.Y * ShareOfScreenHeight / 16, screen.X / 9));
        var (width, height) = wanted ?? new(9 * unit, 16 * unit);
        var corner = Raylib.GetMonitorPosition(monitor) + Vector2.Max(Vector2.Zero, (screen - new Vector2(width, height)) / 2);
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>After a failed start the library goes on and crashes, so its warning is the last chance to speak and leave.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnLibraryWarning(int level, sbyte* format, sbyte* arguments)
    {
        if (Raylib.IsWindowReady() || RemedyFor(Logging.GetLogMessage((nint)format, (nint)arguments)) is not { } remedy)
            return;
        Console.Error.WriteLine(remedy);
        Environment.Exit(ExitCode.CannotStart);
    }

    private static string? RemedyFor(string warning)
    {
        if (warning is "GLFW: Failed to initialize GLFW" or "GLFW: Failed to get primary monitor")
            return "Vantrel finds no display: start it from a desktop session.";
        return _graphicsFailures.Any(warning.Contains)
            ? "Vantrel needs OpenGL 3.3: install or update the graphics driver (on Debian and Ubuntu: libgl1 and libgl1-mesa-dri)."
            : null;
    }

    public void PollEvents()
    {
        Raylib.PollInputEvents();

        // The library tells of the close button only until its next poll.
        WasClosed |= Raylib.WindowShouldClose();
    }

    /// <summary>From the pointer's place, counted from the window's upper left corner, to a screen point of the view.</summary>
    public Vector2 ToScreenPoint(Vector2 pointer)
    {
        var pixel = (pointer + new Vector2(0.5f)) * Size.X / Math.Max(1, Raylib.GetScreenWidth());
        return new Vector2(pixel.X, Size.Y - pixel.Y) - ViewCorner;
    }

    public void Present() => Raylib.SwapScreenBuffer();

    public void Dispose() => Raylib.CloseWindow();
}
