namespace Vantrel.Game.Core.Utilities;

/// <summary>A pool of the instances of one template.</summary>
public class AssetReferenceObjectPool<T>(string address, Node? hierarchyParent = null) : ComponentPool<T>(hierarchyParent)
    where T : Component
{
    protected override T CreateInstance() => Assets.Instantiate(address, HierarchyParent).Require<T>();
}
