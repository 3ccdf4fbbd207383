namespace Vantrel.Engine.Drawing;

/// <summary>
/// While enabled, gives the renderers that carry one bit of <see cref="MeshRenderer.RenderMask"/> a treatment of their own.
/// </summary>
public abstract class MaskPass : Component
{
    /// <summary>The number of the bit, counted from 1.</summary>
    public int RenderingLayerMask { get; set; } = 32;

    /// <summary>The mask that has only the bit of this number, counted from 1 and wrapping after 32.</summary>
    public static uint Bit(int number) => 1u << (number - 1);

    protected override void OnEnable() => Scenery.Current.MaskPasses.Add(this);

    internal bool Chooses(MeshRenderer renderer) =>
        (renderer.RenderMask & Bit(RenderingLayerMask)) != 0;

    protected override void OnDisable() => Scenery.Current.MaskPasses.Remove(this);
}
