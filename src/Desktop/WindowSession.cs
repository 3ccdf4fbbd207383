/*
 * Builds the devices in the order in which they need each other, installs them for the game, and
 * then drives the host frame by frame. Each round of the loop runs a host frame, in which the
 * window step reads events, and then lets the pace wait for the next one. Drawing goes through the
 * explicit graphics interface, which the splash picture also uses before the game starts. Disposal
 * ends the host first and then the devices.
 */
using System.Diagnostics;
using Vantrel.Content;
using Vantrel.Content.Art;
using Vantrel.Desktop.DebugPages;
using Vantrel.Desktop.Rendering;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Sound;
using Vantrel.Desktop.Windowing;
using Vantrel.Game;

namespace Vantrel.Desktop;

/// <summary>How long it took to hand a frame to the graphics driver, and for the driver to finish and show it.</summary>
public readonly record struct DrawTimes(TimeSpan Rendering, TimeSpan Presenting);

/// <summary>A host with the real devices: window, renderer, pointer and keys, sound and the machine's clock.</summary>
public sealed class WindowSession : IGraphics, IDisposable
{
    /// <summary>
    /// Popped in reverse, so the renderer goes while the window's OpenGL context, on which it was
    /// built, still exists.
    /// </summary>
    private readonly Stack<IDisposable> _devices = [];
    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private readonly GameWindow _window;
    private readonly Renderer _renderer;
    private readonly SoundDevice _sound;
    private readonly WindowInput _input;
    private readonly FramePace _pace;

    public WindowSession(PlayOptions options, int? seed = null, bool waitsForMonitor = true)
    {
        // While the window opens, workers paint the splash picture and load the icon, which also warms up the parser of drawings.
        var splash = Workers.RunAside(Splash.Paint);
        Workers.RunAside(WindowIcon.Prepare);
        Host = new(new(options.DataDirectory, HostOptions.UserCacheDirectory, new SystemTime(), seed ?? Random.Shared.Next()));
        Devices.Install<IPlatform>(new SystemPlatform { AppId = options.IsInternal ? Machine.InternalAppId : Machine.ShippedAppId });
        _devices.Push(_window = GameWindow.Show(options.Size));
        GameWindow.WaitForRefreshes(waitsForMonitor ? 1 : 0);
        // Where the driver is software or no monitor is to be waited for, the clock alone spaces
        // the frames.
        _pace = new(new PacedWindow(_window), followsMonitor: waitsForMonitor && !Gl.IsSoftware);
        _devices.Push(_renderer = new(mayHurry: Gl.IsSoftware));
        FitView();
        // Blocks until the worker has painted the picture. Drawing needs the window, pace and
        // renderer, so this cannot move above them.
        Show(splash.Result);
        // May block for up to a second while a device is first looked for, by which time the
        // splash picture has been presented.
        _devices.Push(_sound = new());
        Devices.Install<IAudio>(_sound);
        var display = new SystemDisplay(_window);
        Devices.Install<IDisplay>(display);
        Devices.Install<IClipboard>(display);
        _devices.Push((IDisposable)Devices.Install<IGuiDevice>(new ImGuiDevice()));
        Scenery.ShowOn(this);
        _input = new(_window);
        // Comes last because the step uses the input and the sound, which must exist by then.
        FrameLoop.Add(FrameStep.Window, ReadWindow);
    }

    public Host Host { get; }

    public DrawTimes LastDraw { get; private set; }

    private void Show(Texture picture)
    {
        var frame = new DrawList();
        frame.Reset(Screen.Size);
        var view = new Area(Vector2.Zero, Screen.Size);
        new Brush(frame) { Clip = view }.Rectangle(new(picture), view, Area.Unit, Color.White);
        ((IGraphics)this).Draw(frame);
    }

    public void StartGame(Action? beforeStart = null)
    {
        ContentCatalog.Register();
        StartupHooks.Register();
        // Runs once content and hooks are registered but before the first scene starts, so it can
        // still influence that start.
        beforeStart?.Invoke();
        WindowIcon.Apply(_window).Detach();
        Host.Start(StartupHooks.FirstScene);
        MemoryThrift.Begin();
        PrepareRenderer().Detach();
    }

    /// <summary>Does one of the renderer's preparations a frame, while the player waits for the loading screen anyway.</summary>
    private async Task PrepareRenderer()
    {
        // Lets a frame pass before the list of preparations is even asked for; three preparations
        // thus take four waits.
        await Wait.NextFrame();
        foreach (var prepare in _renderer.Preparations)
        {
            await Wait.NextFrame();
            prepare();
        }
    }

    /// <summary>Runs frames until the window is closed, the game quits or the token is cancelled.</summary>
    public void Run(CancellationToken stop)
    {
        // Checked only between frames, so a frame that has begun is finished and waited out.
        while (!App.IsQuitting && !stop.IsCancellationRequested)
        {
            Host.RunFrame();
            WaitForNextFrame();
        }
    }

    public void WaitForNextFrame()
    {
        _pace.WaitForNextFrame();
        // Needs the lateness and frame time that the pace has just worked out.
        _renderer.KeepInTime(_pace.WasLate, _pace.FrameTime);
    }

    private void ReadWindow()
    {
        Sdl.CollectEvents();
        App.ReportMinimised(_window.IsMinimised);
        // While the game is paused the view keeps its last size.
        if (!App.IsPaused)
            FitView();
        while (Sdl.TryTakeEvent(out var happened))
        {
            _input.Handle(happened);
            // Sees the same events as the input, and acts only on the removal of a playback
            // device.
            _sound.Handle(happened);
        }
        _input.EndForsakenPress();
        App.ReportFocus((_window.HasFocus || _input.IsClickedBack) && !ScreenLock.IsOn);
    }

    private void FitView() => Screen.Resize((int)_window.Size.X, (int)_window.Size.Y);

    bool IGraphics.IsShowing => !App.IsPaused;

    Texture IGraphics.Read(RenderTexture texture) => _renderer.Read(texture);

    void IGraphics.Draw(DrawList frame)
    {
        var start = _watch.Elapsed;
        _renderer.Draw(frame, new(0, _window.Size, _window.ViewCorner, _window.KeepsPixels));
        var rendered = _watch.Elapsed;
        // The pace starts timing the showing here, so nothing else should come between this and
        // presenting.
        _pace.WaitToShow();
        _window.Present();
        // Any sleep of the pace counts as presenting: a start at 100 ms, rendered at 104 and shown
        // at 116, gives 4 and 12 ms.
        LastDraw = new(rendered - start, _watch.Elapsed - rendered);
    }

    public void Dispose()
    {
        // The host goes first, while the devices it was using still work.
        Host.Dispose();
        while (_devices.TryPop(out var device))
            device.Dispose();
    }
}
