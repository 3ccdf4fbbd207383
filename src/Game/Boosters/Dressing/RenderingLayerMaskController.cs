namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Marks a node and all below it for the rim light.</summary>
public sealed class RenderingLayerMaskController : Component
{
    /// <summary>The number of the bit, counted from 1.</summary>
    public int RenderingLayerMask { get; set; }

    public void Set(Node target) => target.AllBelow<MeshRenderer>().ForEach(renderer => renderer.RenderMask |= Bit);

    public void UnSet(Node target) => target.AllBelow<MeshRenderer>().ForEach(renderer => renderer.RenderMask &= ~Bit);

    private uint Bit => MaskPass.Bit(RenderingLayerMask);
}
