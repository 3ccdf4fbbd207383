using SkiaSharp;
using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Sprites;

/// <summary>
/// A picture that is painted anew for the pixel size at which it appears. Sprites are values: equal ones share
/// their textures, so a record whose parameters say what it paints is cached without further ado.
/// </summary>
public abstract record Sprite
{
    /// <summary>The size the picture was made for. Zero for a shape that is painted at whatever size it is given.</summary>
    public virtual Vector2 Size => Vector2.Zero;

    /// <summary>The longest side of its textures. A large, soft picture sets it lower and is stretched beyond that.</summary>
    public int MostPixels { get; init; } = 4096;

    /// <summary>How far outline and shadow reach beyond a rectangle of this size.</summary>
    public virtual Edges Overhang(Vector2 size) => default;

    /// <summary>
    /// The width of the left and the right end, when all columns between them look alike; otherwise zero.
    /// Such a sprite is painted narrow and stretched, so one texture serves every width.
    /// </summary>
    public virtual float EndWidth(Vector2 size) => 0;

    /// <summary>Paints from (0, 0), the upper left corner, to <paramref name="size"/>. Runs on any thread.</summary>
    public abstract void Paint(SKCanvas canvas, Vector2 size);

    /// <summary>
    /// Paints on another thread what a graphic of that size is about to show. The frame that first shows a large picture would else be
    /// held up by it.
    /// </summary>
    public Task PaintAhead(Vector2 size) =>
        Host.Current.IsHeadless ? Task.CompletedTask : RasterCache.Current.PaintAhead(SpriteView.Unscaled(this, size));

    /// <summary>Lets go of the painted pictures that no graphic shows. They are painted anew when they are needed.</summary>
    public static void UnloadUnused() => RasterCache.Current.Trim(keptBytes: 0);

    public Sprite With(SpriteFilter filter) => filter == SpriteFilter.None ? this : new FilteredSprite(this, filter);

    public Sprite Greyed() => With(SpriteFilter.Greyed);

    /// <summary>Blurred by a share of its width and of its height.</summary>
    public Sprite Blurred(float across, float down) => new BlurredSprite(this, new Vector2(across, down));
}
