namespace Vantrel.Game.Shop.Catalogue;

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
