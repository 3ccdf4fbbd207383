namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What one shop surface may offer.</summary>
public sealed class BundleList(IReadOnlyList<BundleWithOrder> bundleData) : SettingsAsset
{
    public IReadOnlyList<BundleWithOrder> BundleOrder => bundleData;
}

/// <summary>Entries of one order share a place in the list: the highest priority gets it, and equals take turns in sequence.</summary>
public sealed record BundleWithOrder(string BundleId, int Order, int Priority = 0, int Sequence = 0);
