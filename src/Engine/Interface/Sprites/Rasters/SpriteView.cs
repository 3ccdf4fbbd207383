namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>
/// Chooses the pixels with which one graphic shows its sprite. While the size on the screen keeps changing, in a
/// tween or while the window is resized, it stretches what it has; once that has come to rest it paints anew.
/// What pulses for ever never rests, so that is painted anew once the window has come to rest.
/// </summary>
internal sealed class SpriteView
{
    private const float MiddleWidth = 8;
    private const float SizeSteps = 16;
    private const float ScaleSteps = 4096;

    private Raster? _raster;
    private Steadiness<Vector2> _size;
    private Steadiness<float> _scale;
    private Steadiness<float> _windowScale;
    private float _paintedForWindowScale;

    /// <summary>Null when nothing of the sprite can be seen. A caller that has measured the sprite passes its size.</summary>
    public SpriteQuad? Show(Sprite sprite, Area area, in Appearance appearance, Area clip, Vector2? measured = null)
    {
        if (area.IsEmpty || !area.Grown(sprite.Overhang(area.Size)).Bounds(appearance.ToScreen).Overlaps(clip))
            return null;

        var end = sprite.EndWidth(area.Size);
        var size = measured ?? Quantised(area.Size);
        if (end > 0)
            size.X = 2 * end + MiddleWidth;

        var scale = Quantised(Math.Max(appearance.Scale.X, appearance.Scale.Y));
        if (scale <= 0 || size.X <= 0 || size.Y <= 0)
            return null;

        Choose(new RasterKey(sprite, size, scale));
        return SpriteQuad.Of(_raster!, area, end, appearance);
    }

    private void Choose(RasterKey wanted)
    {
        var sizeWasAtRest = _size.IsAtRest;
        _size.See(wanted.Size);
        _scale.See(wanted.Scale);
        if (_raster?.Key == wanted)
            return;

        // A graphic whose scale is being tweened usually ends at scale 1, so until it rests it is painted for that scale.
        var cache = RasterCache.Current;
        var windowScale = Quantised(CanvasMetrics.Current.PixelsPerUnit);
        _windowScale.See(windowScale);
        var guess = _scale.IsAtRest ? wanted : wanted with { Scale = windowScale };
        if (_size.IsAtRest && _scale.IsAtRest)
            Use(cache.Get(wanted), windowScale);
        else if (cache.Find(wanted) is { } exact)
            Use(exact, windowScale);
        else if (MustBeReplaced(wanted, sizeWasAtRest) || (_windowScale.IsAtRest && _paintedForWindowScale != windowScale))
            Use(cache.Get(guess), windowScale);
    }

    private void Use(Raster raster, float windowScale) => (_raster, _paintedForWindowScale) = (raster, windowScale);

    private bool MustBeReplaced(RasterKey wanted, bool sizeWasAtRest) =>
        _raster is null
        || _raster.Key.Sprite != wanted.Sprite
        || (sizeWasAtRest && _raster.Key.Size != wanted.Size)
        || IsFarTooSmall(wanted);

    private bool IsFarTooSmall(RasterKey wanted) => Vector2.GreaterThanAny(wanted.Size, 2 * _raster!.Key.Size);

    /// <summary>What a graphic of that size will ask for, unless it is scaled.</summary>
    public static RasterKey Unscaled(Sprite sprite, Vector2 size) =>
        new(sprite, Quantised(size), Quantised(CanvasMetrics.Current.PixelsPerUnit));

    private static Vector2 Quantised(Vector2 size) => Vector2.Round(size * SizeSteps) / SizeSteps;

    private static float Quantised(float scale) => MathF.Round(scale * ScaleSteps) / ScaleSteps;

    /// <summary>Knows whether a value has stayed the same for some frames.</summary>
    private struct Steadiness<T> where T : IEquatable<T>
    {
        private const int FramesToRest = 8;

        private T _last;
        private int _frames;

        public readonly bool IsAtRest => _frames >= FramesToRest;

        public void See(T value)
        {
            _frames = value.Equals(_last) ? Math.Min(_frames + 1, FramesToRest) : 0;
            _last = value;
        }
    }
}
