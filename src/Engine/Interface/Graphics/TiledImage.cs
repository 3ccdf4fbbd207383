using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>Repeats a sprite over its rectangle, from the upper left corner on. The pattern may drift.</summary>
public class TiledImage : Graphic
{
    private Raster? _tile;

    public Sprite? Sprite { get; set; }

    /// <summary>The size of one tile in design units.</summary>
    public Vector2 TileSize { get; set; } = new(512);

    /// <summary>How far the pattern moves in a second of <see cref="OffsetTime"/>, in design units.</summary>
    public Vector2 Drift { get; set; }

    /// <summary>Whoever wants the pattern to move writes the time here in every frame.</summary>
    public double OffsetTime { get; set; }

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        if (Sprite is null)
            return;

        var key = new RasterKey(Sprite, TileSize, CanvasMetrics.Current.PixelsPerUnit, Tiles: true);
        if (_tile?.Key != key)
            _tile = RasterCache.Current.Get(key);

        var start = new Vector2(-TileShare(Drift.X, TileSize.X), TileShare(Drift.Y, TileSize.Y));
        appearance.Rectangle(brush, new Paint(_tile.Texture), Rect.Local, new Area(start, start + Rect.Size / TileSize));
    }

    /// <summary>The part of a tile that the pattern has moved. After days a float would no longer tell one frame from the next.</summary>
    private float TileShare(float drift, float size) => (float)(drift * OffsetTime / size % 1);
}
