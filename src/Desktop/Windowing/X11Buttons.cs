using System.Runtime.InteropServices;

namespace Vantrel.Desktop.Windowing;

internal readonly record struct ButtonChange(Vector2 Place, bool IsDown);

/// <summary>
/// The window library keeps only a button's latest state, so a press and release between two polls cancel out: every
/// tap of a touchpad, and any quick one during a slow frame. This reads them from the X server's queue before it does.
/// </summary>
internal sealed unsafe class X11Buttons(nint display)
{
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;
    private const int LeftButton = 1;
    private const int Capacity = 16;

    private readonly ButtonChange[] _changes = new ButtonChange[Capacity];

    public static X11Buttons? TryAttach() =>
        OperatingSystem.IsLinux() && Environment.Is64BitProcess && CurrentDisplay() is var display and not 0 ? new(display) : null;

    /// <summary>The changes of the left button that wait in the queue, oldest first. They stay there.</summary>
    public ReadOnlySpan<ButtonChange> Peek()
    {
        fixed (ButtonChange* changes = _changes)
        {
            var notes = new Notes { Changes = changes };
            XEvent unused;
            _ = Pending(display);
            _ = CheckIfEvent(display, &unused, &Note, &notes);
            return _changes.AsSpan(0, notes.Count);
        }
    }

    /// <summary>Accepts no event, so that it is shown all and none is taken.</summary>
    [UnmanagedCallersOnly]
    private static int Note(nint display, XEvent* waiting, Notes* notes)
    {
        if (waiting->Type is ButtonPress or ButtonRelease && waiting->Button == LeftButton && notes->Count < Capacity)
            notes->Changes[notes->Count++] = new(new(waiting->X, waiting->Y), waiting->Type == ButtonPress);
        return 0;
    }

    [DllImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static extern nint CurrentDisplay();

    [DllImport("libX11.so.6", EntryPoint = "XPending")]
    private static extern int Pending(nint display);

    [DllImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static extern int CheckIfEvent(nint display, XEvent* taken, delegate* unmanaged<nint, XEvent*, Notes*, int> accepts, Notes* notes);

    private struct Notes
    {
        public ButtonChange* Changes;
        public int Count;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct XEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }
}
