using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>Shows a texture as it is, such as what a camera draws.</summary>
public class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        if (Texture is not null)
            appearance.Rectangle(brush, new Paint(Texture), Rect.Local, Area.Unit);
    }
}
