using Vantrel.Engine.Interface.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>Shows a texture as it is: what a camera draws, or a pattern that tiles.</summary>
public class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    /// <summary>The part of the texture that is shown, from its upper left corner.</summary>
    public Area Uv { get; set; } = Area.Unit;

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        if (Texture != null)
            appearance.Rectangle(brush, new Paint(Texture), Rect.Local, Uv);
    }
}
