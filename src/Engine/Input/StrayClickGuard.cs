namespace Vantrel.Engine.Input;

/// <summary>
/// Keeps clicks from a costly button that were meant for something else: the second click of a double click, if the first has
/// uncovered the button, and those of a hand that taps on while the button has only just come into sight. A button that comes
/// unasked takes no click at all so early.
/// A click on the same button again was meant, and passes, unless it began while the button was locked.
/// </summary>
internal sealed class StrayClickGuard
{
    private const float DoubleClickSeconds = 0.5f;
    private const float SameSpotUnits = 30;

    /// <summary>A hand that taps on never rests for so long.</summary>
    private const float RestSeconds = 0.6f;

    private (IPressHandler? Target, Vector2 Position, double At) _lastTaken = (null, default, double.NegativeInfinity);
    private double _lastClickRealTime = double.NegativeInfinity;

    /// <summary>
    /// How long the hand has rested, in real time, since a slow computer does not slow the hand. The click may have come early in
    /// the last frame, so a long one counts no more than it does for animations.
    /// </summary>
    private double SecondsOfRest => Clock.RealTime - Clock.RealDelta + Clock.UnscaledDelta - _lastClickRealTime;

    public void NoteClick(IPressHandler? target, Vector2 position, bool wasRefused)
    {
        _lastClickRealTime = Clock.RealTime;

        // A refused click does not prolong the double click, or a player who keeps clicking would never get through.
        if (!wasRefused)
            _lastTaken = (target, position, Clock.UnscaledTime);
    }

    public bool Refuses(IPressHandler? target, Vector2 position) =>
        target is Button { IsCostly: true } button
        && (!button.IsUsable || (button != _lastTaken.Target && (IsSecondOfDoubleClick(position) || IsTappedOnto(button))));

    private bool IsSecondOfDoubleClick(Vector2 position) =>
        Clock.UnscaledTime - _lastTaken.At < DoubleClickSeconds
        && Vector2.Distance(position, _lastTaken.Position) <= SameSpotUnits * CanvasMetrics.Current.PixelsPerUnit;

    private bool IsTappedOnto(Button button) =>
        button.IsNew && (button.ComesUnasked || SecondsOfRest < RestSeconds);
}
