namespace Vantrel.Engine.Interface.Sprites.Rasters;

/// <summary>
/// Chooses the pixels with which one graphic shows its sprite. While the size on the screen keeps changing, in a
/// tween or while the window is resized, it stretches what it has; once that has come to rest it paints anew.
/// </summary>
internal sealed class SpriteView
{
    private const int FramesToRest = 8;
    private const float MiddleWidth = 8;
    private const float ScaleSteps = 4096;

    private Raster? _raster;
    private (Vector2 Size, float Scale) _lastSeen;
    private int _framesAtSize;
    private int _framesAtScale;

    /// <summary>Null when nothing of the sprite can be seen. A caller that has measured the sprite passes its size.</summary>
    public SpriteQuad? Show(Sprite sprite, Area area, in Appearance appearance, Area clip, Vector2? measured = null)
    {
        if (area.IsEmpty || !area.Grown(sprite.Overhang(area.Size)).Bounds(appearance.ToScreen).Overlaps(clip))
            return null;

        var end = sprite.EndWidth(area.Size);
        var size = measured ?? Vector2.Round(area.Size * 16) / 16;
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
        var sizeWasAtRest = _framesAtSize >= FramesToRest;
        _framesAtSize = _lastSeen.Size == wanted.Size ? Math.Min(_framesAtSize + 1, FramesToRest) : 0;
        _framesAtScale = _lastSeen.Scale == wanted.Scale ? Math.Min(_framesAtScale + 1, FramesToRest) : 0;
        _lastSeen = (wanted.Size, wanted.Scale);
        if (_raster?.Key == wanted)
            return;

        // A graphic whose scale is being tweened usually ends at scale 1, so until it rests it is painted for that scale.
        var cache = RasterCache.Current;
        var guess = _framesAtScale >= FramesToRest ? wanted : wanted with { Scale = Quantised(CanvasMetrics.Current.PixelsPerUnit) };
        if (Math.Min(_framesAtSize, _framesAtScale) >= FramesToRest)
            _raster = cache.Get(wanted);
        else if (cache.Find(wanted) is { } exact)
            _raster = exact;
        else if (MustBeReplaced(wanted, sizeWasAtRest))
            _raster = cache.Get(guess);
    }

    private bool MustBeReplaced(RasterKey wanted, bool sizeWasAtRest) =>
        _raster == null
        || _raster.Key.Sprite != wanted.Sprite
        || (sizeWasAtRest && _raster.Key.Size != wanted.Size)
        || IsFarTooSmall(wanted);

    private bool IsFarTooSmall(RasterKey wanted) => Vector2.GreaterThanAny(wanted.Size, 2 * _raster!.Key.Size);

    private static float Quantised(float scale) => MathF.Round(scale * ScaleSteps) / ScaleSteps;
}
