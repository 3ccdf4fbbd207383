namespace Vantrel.Engine.Input;

/// <summary>
/// Keeps the second click of a double click from a costly button that the first click has brought under the pointer.
/// A click that comes later, after the hand has moved, or on the same button again was meant, and passes.
/// </summary>
internal sealed class DoubleClickGuard
{
    private const float DoubleClickSeconds = 0.5f;
    private const float SameSpotUnits = 30;

    private IPressHandler? _firstTarget;
    private Vector2 _firstPosition;
    private float _secondsLeft;

    /// <summary>The step is capped, so the long frame in which a new screen is built does not pull the two clicks apart.</summary>
    public void Advance() => _secondsLeft = Math.Max(0, _secondsLeft - Clock.UnscaledDelta);

    public void NoteClick(IPressHandler? target, Vector2 position)
    {
        _firstTarget = target;
        _firstPosition = position;
        _secondsLeft = DoubleClickSeconds;
    }

    public bool Refuses(IPressHandler? target, Vector2 position) =>
        target is Button { IsCostly: true } && target != _firstTarget && _secondsLeft > 0
        && Vector2.Distance(position, _firstPosition) <= SameSpotUnits * CanvasMetrics.Current.PixelsPerUnit;
}
