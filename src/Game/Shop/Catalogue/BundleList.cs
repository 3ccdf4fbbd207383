namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What one shop surface may offer.</summary>
public sealed class BundleList(IReadOnlyList<BundleWithOrder> bundleData) : SettingsAsset
{
    public IReadOnlyList<BundleWithOrder> BundleOrder => bundleData;
}

/// <summary>Entries of one order share a place in the list: the highest priority gets it, and equals take turns in sequence.</summary>
public sealed record BundleWithOrder(string BundleId, int Order, int Priority = 0, int Sequence = 0);

/// <summary>The value packs that a level offers for each kind of prop.</summary>
public sealed class BundleMapList(IReadOnlyList<BundleMap> bundles) : SettingsAsset
{
    public IReadOnlyList<BundleMap> GetBundleMapsWithType(int type) => [.. bundles.Where(map => map.Type == type)];
}

public sealed record BundleMap(string BundleId, int Type)
{
    public const int TypeSlotSpace = (int)Things.SlotSpace;
    public const int TypeMagnifier = (int)Things.Magnifier;
    public const int TypeMixer = (int)Things.Mixer;
    public const int TypeUFO = (int)Things.UFO;
    public const int TypeTimer = (int)Things.Timer;
}

/// <summary>The catalogue as it is authored.</summary>
public sealed class BundleConfiguration(IReadOnlyList<Bundle> bundles) : SettingsAsset
{
    public IReadOnlyList<Bundle> Bundles => bundles;
}
