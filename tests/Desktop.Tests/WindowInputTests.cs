/*
 * Plays the real window on a virtual X screen and checks which input reaches the game, and where.
 * A test opens a screen and a session, then sends moves with xdotool or pushes SDL events into the
 * queue. When xdotool returns, the game has not yet handled the moves, so the tests go on running
 * frames until the awaited state appears or Patience runs out. The moves count pixels from the top
 * left, whereas Pointer.Position counts from the bottom left of the view and points at the middle
 * of a pixel.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;

namespace Vantrel.Desktop.Tests;

public sealed class WindowInputTests : IDisposable
{
    /// <summary>
    /// Seconds of Clock.RealTime. This is only an upper bound: a wait ends as soon as its condition
    /// holds.
    /// </summary>
    private const double Patience = 60;
    private const string X11Library = "libX11.so.6";

    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("vantrel-");

    [Fact]
    public void What_the_hand_does_between_two_frames_arrives_once_and_in_order_and_where_the_view_is()
    {
        // The order of these declarations matters: they are disposed of in reverse, so the window
        // closes before the window manager and the screen go.
        using var screen = OwnScreen.Start();
        using var manager = new WindowManager();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(1000, 960) });
        List<InputEvent> arrived = [];
        using var listener = Pointer.Intercept(happened =>
        {
            arrived.Add(happened);
            return false;
        });
        session.Host.Start();

        // A held key goes on deleting, but closes no second dialog.
        Repeat(SDL_Keycode.SDLK_ESCAPE);
        Repeat(SDL_Keycode.SDLK_BACKSPACE);

        // Nothing in the expected list stands for this click, although its x would lie in the
        // view: 400 - 230 = 170 of 540.
        ClickBesideTheWindow();

        // The view begins 230 pixels from the window's edge. Button 3 is the right one; 4 turns the wheel away from the player, 5 back.
        ClickAt(330, 200, 1);
        ClickAt(700, 880, 1, 3, 4, 5);

        // AltGr may type a letter with V, so it pastes nothing.
        Machine.Clipboard.Text = "Ann";
        Do("key BackSpace a ctrl+alt+v ctrl+v shift+Insert");
        // The two pastes are sent last, so once both have arrived the earlier input has too. After
        // a timeout the comparison below shows what is missing.
        for (var end = Clock.RealTime + Patience; arrived.Count(happened => happened.Text == "Ann") < 2 && Clock.RealTime < end;)
            session.Host.RunFrame();

        // The view is 540 x 960. The first click gives 330 - 230 = 100 and 960 - 200 = 760, which
        // is (100.5, 759.5) at the middle of the pixel; the second gives 470 and 80.
        Vector2 first = new(100.5f, 759.5f), second = new(470.5f, 79.5f);
        InputEvent[] expected =
        [
            new(InputKind.Key, Key: Key.Backspace),
            new(InputKind.Press, first), new(InputKind.Release, first), new(InputKind.Press, second), new(InputKind.Release, second),
            new(InputKind.Wheel, Notches: 1), new(InputKind.Wheel, Notches: -1),
            new(InputKind.Key, Key: Key.Backspace), new(InputKind.Text, Text: "a"),
            new(InputKind.Text, Text: "Ann"), new(InputKind.Text, Text: "Ann"),
        ];
        Assert.Equal(expected, arrived.Where(happened => happened.Kind != InputKind.Move));
    }

    [Fact]
    public void A_held_pointer_keeps_its_place_on_the_screen_while_the_window_moves_and_grows_below_it()
    {
        using var screen = OwnScreen.Start();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(540, 960) });
        session.Host.Start();
        // In xdotool %1 is the first window that the search found. The button goes down before the
        // window moves, so the pointer is held throughout.
        Do("search --sync --onlyvisible --name Vantrel mousemove 600 1000 mousedown 1 windowmove %1 100 200 windowsize %1 900 1600");

        // The pointer stays at (600, 1000) on the screen. In the window now at (100, 200) that is
        // (500, 800), and counted from the bottom 1600 - 800 = 800, less half a pixel.
        Vector2 place = new(500.5f, 799.5f);
        for (var end = Clock.RealTime + Patience; Pointer.Position != place && Clock.RealTime < end;)
            session.Host.RunFrame();
        Assert.Equal((place, true), (Pointer.Position, Pointer.IsDown));

        Do("mouseup 1");
        for (var end = Clock.RealTime + Patience; Pointer.IsDown && Clock.RealTime < end;)
            session.Host.RunFrame();
        Assert.Equal((place, false), (Pointer.Position, Pointer.IsDown));

        // Once the window is back, SDL hears of no move at all.
        Do("search --name Vantrel windowsize %1 540 960 windowmove %1 330 520 click 1");
        // The pointer has not left (600, 1000), so in the restored window it is at (270, 480) from
        // either edge. Only the click can tell the game so.
        Vector2 first = new(270.5f, 479.5f);
        for (var end = Clock.RealTime + Patience; Pointer.Position != first && Clock.RealTime < end;)
            session.Host.RunFrame();
        Assert.Equal(first, Pointer.Position);
    }

    [Fact]
    public void A_press_that_ends_while_the_window_is_minimised_is_no_click_and_does_not_cost_the_next_one()
    {
        using var screen = OwnScreen.Start();
        using var manager = new WindowManager();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(540, 960) });
        List<Vector2> clicks = [];
        var action = new ClickAction();
        action.Enable();
        action.Performed.AddListener(() => clicks.Add(Pointer.Position));
        session.Host.Start();

        // The button stays down when this returns, so that the release can come while the window
        // is minimised.
        DoAndAwait(session, "search --sync --onlyvisible --name Vantrel mousemove --window %1 100 200 mousedown 1", () => Pointer.IsDown);
        DoAndAwait(session, "search --name Vantrel windowminimize --sync", () => App.IsPaused);
        DoAndAwait(session, "mouseup 1", () => !Pointer.IsDown);

        // The window flies back to its place, so the hand follows it until the pointer arrives.
        DoAndAwait(session, "search --name Vantrel windowactivate --sync", () =>
        {
            Do("search --name Vantrel mousemove --window %1 300 400");
            return Pointer.Position == new Vector2(300.5f, 559.5f);
        });
        DoAndAwait(session, "click 1", () => clicks.Count > 0);

        // A click counted from the interrupted press would be a further entry here.
        Assert.Equal([new(300.5f, 559.5f)], clicks);
    }

    [Fact]
    public void A_click_ends_the_wait_for_the_focus_where_no_window_manager_gives_it_back()
    {
        using var screen = OwnScreen.Start();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(540, 960) });
        session.Host.Start();
        DoAndAwait(session, "search --sync --onlyvisible --name Vantrel mousemove --window %1 100 200 click 1", () => App.HasFocus);
        // Window 0 is X's "None": no window has the keyboard focus afterwards, and without a
        // window manager nobody hands it back.
        DoAndAwait(session, "windowfocus 0", () => !App.HasFocus);
        DoAndAwait(session, "click 1", () => App.HasFocus);
    }

    [Fact]
    public void The_game_lacks_the_focus_behind_a_locked_screen_but_never_after_a_click()
    {
        using var screen = OwnScreen.Start();
        using var session = new WindowSession(new() { DataDirectory = _data.FullName, Size = new(540, 960) });
        session.Host.Start();
        DoAndAwait(session, "search --sync --onlyvisible --name Vantrel windowfocus mousemove --window %1 100 200", () => App.HasFocus);

        // A second connection plays the screen locker, because a grab belongs to the client that
        // asks for it. A null name lets Xlib take the display from DISPLAY.
        var locker = XOpenDisplay(0);
        // Mode 1 is GrabModeAsync, which leaves the events flowing, so the click below can still
        // reach the game while the grab lasts.
        _ = XGrabKeyboard(locker, XDefaultRootWindow(locker), ownerEvents: 0, pointerMode: 1, keyboardMode: 1, time: 0);
        // This sends no input. It only runs frames until the grab has cost the game its focus.
        DoAndAwait(session, "sleep 0", () => !App.HasFocus);
        DoAndAwait(session, "click 1", () => App.HasFocus);
        _ = XCloseDisplay(locker);
    }

    /// <summary>
    /// The outcome is tested before the first frame, so one that already holds returns at once and
    /// proves nothing. Pick one that is false until the moves have taken effect.
    /// </summary>
    private static void DoAndAwait(WindowSession session, string moves, Func<bool> outcome)
    {
        Do(moves);
        for (var end = Clock.RealTime + Patience; !outcome(); session.Host.RunFrame())
            Assert.True(Clock.RealTime < end, $"Nothing came of \"{moves}\".");
    }

    /// <summary>
    /// The clicks carry no position of their own and land where the first call left the pointer.
    /// Buttons 1 and 3 become "click 1 click 3".
    /// </summary>
    private static void ClickAt(int x, int y, params int[] buttons)
    {
        Do($"search --sync --onlyvisible --name Vantrel mousemove --window %1 {x} {y}");
        Do(string.Join(' ', buttons.Select(button => $"click {button}")));
    }

    /// <summary>Reports what holding a key does. The virtual screen's keyboard does not repeat by itself.</summary>
    private static unsafe void Repeat(SDL_Keycode key)
    {
        var held = new SDL_Event { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, down = true, repeat = true } };
        // SDL copies the event into its queue, so a pointer to a local is enough.
        SDL3.SDL_PushEvent(&held);
    }

    /// <summary>Reports what macOS tells of a click in its Dock.</summary>
    private static unsafe void ClickBesideTheWindow()
    {
        foreach (var isDown in (bool[])[true, false])
        {
            var type = isDown ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;
            var change = new SDL_Event { button = new() { type = type, button = (byte)SDLButton.SDL_BUTTON_LEFT, down = isDown, x = 400, y = 200 } };
            SDL3.SDL_PushEvent(&change);
        }
    }

    private static void Do(string moves) => Process.Start("xdotool", moves).WaitForExit();

    [DllImport(X11Library)]
    private static extern nint XOpenDisplay(nint name);

    [DllImport(X11Library)]
    private static extern nuint XDefaultRootWindow(nint display);

    /// <summary>
    /// Xlib's Window and Time are unsigned long, which is as wide as a pointer on Linux; hence
    /// nuint.
    /// </summary>
    [DllImport(X11Library)]
    private static extern int XGrabKeyboard(nint display, nuint window, int ownerEvents, int pointerMode, int keyboardMode, nuint time);

    [DllImport(X11Library)]
    private static extern int XCloseDisplay(nint display);

    public void Dispose() => _data.Delete(recursive: true);
}
