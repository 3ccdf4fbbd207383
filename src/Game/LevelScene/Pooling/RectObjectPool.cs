using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene.Pooling;

/// <summary>A pool of canvas elements, whatever their template holds.</summary>
public sealed class RectObjectPool(string address, Node hierarchyParent) : ComponentPool<Rect>(hierarchyParent)
{
    protected override Rect CreateInstance() => Assets.Instantiate(address, HierarchyParent).Rect();
}
