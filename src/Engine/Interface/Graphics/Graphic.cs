using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>An element that is seen. Derive from it to paint shapes of your own in order between the others.</summary>
public abstract class Graphic : Element
{
    public Color Color { get; set; } = Color.White;

    public float Alpha { get => Color.A; set => Color = Color with { A = value }; }

    /// <summary>Called once for each frame that is really drawn, so it must not change the game.</summary>
    protected internal abstract void Paint(Brush brush, in Appearance appearance);
}
