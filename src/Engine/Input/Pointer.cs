namespace Vantrel.Engine.Input;

/// <summary>The one pointer, as it stands in this frame.</summary>
public static class Pointer
{
    private static readonly HostLocal<PointerState> _state = new(() => new PointerState());

    /// <summary>In screen points.</summary>
    public static Vector2 Position => State.Position;

    public static bool IsDown => State.IsDown;

    public static bool PressedThisFrame => State.PressedThisFrame;

    public static bool IsOverInterface => Canvases.Hit(Position) is not null;

    internal static PointerState State => _state.Value;

    /// <summary>Whether a press there would now be kept from what it hits, since it was not meant for it.</summary>
    public static bool IsStrayClick(Node? hit, Vector2 position) =>
        Handlers.Above<ScrollView>(hit) is { IsGliding: true }
        || State.StrayClicks.Refuses(Handlers.Above<IPressHandler>(hit), position);

    /// <summary>
    /// Puts a taker in front of everything, as a debug page needs it. It sees each event first and swallows those
    /// for which it answers true; a release always goes on to whatever took the press.
    /// </summary>
    public static IDisposable Intercept(Func<InputEvent, bool> swallows)
    {
        var interceptors = State.Interceptors;
        interceptors.Add(swallows);
        return R3.Disposable.Create(() => interceptors.Remove(swallows));
    }
}
