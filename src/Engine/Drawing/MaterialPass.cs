namespace Vantrel.Engine.Drawing;

/// <summary>Draws the marked renderers once more with another material, such as a rim light.</summary>
public sealed class MaterialPass : MaskPass
{
    public Material? Material { get; set; }
}
