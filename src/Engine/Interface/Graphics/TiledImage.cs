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
    public float OffsetTime { get; set; }

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        if (Sprite is null)
            return;

        var key = new RasterKey(Sprite, TileSize, CanvasMetrics.Current.PixelsPerUnit, Tiles: true);
        if (_tile?.Key != key)
            _tile = RasterCache.Current.Get(key);

        var moved = Drift * OffsetTime / TileSize;
        var start = new Vector2(-moved.X % 1, moved.Y % 1);
        appearance.Rectangle(brush, new Paint(_tile.Texture), Rect.Local, new Area(start, start + Rect.Size / TileSize));
    }
}
