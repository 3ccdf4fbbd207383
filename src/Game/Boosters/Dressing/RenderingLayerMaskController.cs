namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Marks a node and all below it for the rim light.</summary>
public sealed class RenderingLayerMaskController : Component
{
    /// <summary>The number of the bit, counted from 1.</summary>
    public int RenderingLayerMask { get; set; }

    public void Set(Node target) => SetRenderingLayerMask(target, enable: true);

    public void UnSet(Node target) => SetRenderingLayerMask(target, enable: false);

    private void SetRenderingLayerMask(Node target, bool enable)
    {
        var bit = MaskPass.Bit(RenderingLayerMask);
        foreach (var renderer in target.AllBelow<MeshRenderer>())
            renderer.RenderMask = enable ? renderer.RenderMask | bit : renderer.RenderMask & ~bit;
    }
}
