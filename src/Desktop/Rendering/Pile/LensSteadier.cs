namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// A shaking camera sees the same picture in another place. This holds the lens still, so that the picture is moved instead of drawn again.
/// </summary>
internal sealed class LensSteadier
{
    private const int FramesToRest = 8;
    private const int FramesToForget = 20;

    /// <summary>As a share of the view's width. A larger shift would show an empty strip at the edge of the picture.</summary>
    private const float FarthestShift = 0.06f;

    private Lens _held;
    private Lens _last;
    private int _framesAtRest;
    private int _framesSinceShift = FramesToForget;

    /// <summary>In pixels, from where the held lens sees a thing to where the real one does.</summary>
    public Vector2 Shift { get; private set; }

    /// <summary>Whether the lens was shaken in the last few frames. It stays true a little longer, as shakes often come in a row.</summary>
    public bool IsShaken => _framesSinceShift < FramesToForget;

    public Lens Follow(in Lens lens)
    {
        _framesAtRest = lens == _last ? Math.Min(_framesAtRest + 1, FramesToRest) : 0;
        _last = lens;
        Shift = (lens.ToScreen(Vector3.Zero) - _held.ToScreen(Vector3.Zero)).AsVector2();
        var hasOnlyMoved = lens with { Position = _held.Position } == _held;
        if (!hasOnlyMoved || _framesAtRest == FramesToRest || Shift.Length() > FarthestShift * lens.Pixels.X)
        {
            _held = lens;
            Shift = Vector2.Zero;
        }
        _framesSinceShift = Shift == Vector2.Zero ? Math.Min(_framesSinceShift + 1, FramesToForget) : 0;
        return _held;
    }
}
