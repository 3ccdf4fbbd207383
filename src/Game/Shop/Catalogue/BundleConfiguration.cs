namespace Vantrel.Game.Shop.Catalogue;

/// <summary>The catalogue as it is authored.</summary>
public sealed class BundleConfiguration(IReadOnlyList<Bundle> bundles) : SettingsAsset
{
    public IReadOnlyList<Bundle> Bundles => bundles;
}
