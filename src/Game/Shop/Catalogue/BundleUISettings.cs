/*
 * Pairs goods, gold amounts and bundle ids with sprites; what has no picture gives null, and the
 * caller decides what to show instead.
 */
namespace Vantrel.Game.Shop.Catalogue;

/// <summary>The pictures of goods and packs. The icon lists are in the order of <see cref="Things"/>.</summary>
public sealed class BundleUISettings : SettingsAsset
{
    public IReadOnlyList<Sprite> ThingsIcon { get; init; } = [];
    public IReadOnlyList<Sprite> ThingsUnlockIcon { get; init; } = [];
    public IReadOnlyList<Sprite> BigThingsIcon { get; init; } = [];
    public Sprite? Gold100 { get; init; }
    public Sprite? Gold1000 { get; init; }
    public Sprite? Gold5000 { get; init; }
    public Sprite? Gold10000 { get; init; }
    public IReadOnlyList<Sprite> BoxSkins { get; init; } = [];
    public IReadOnlyList<BoxMap> BoxSkinMap { get; init; } = [];

    /// <summary>
    /// Upper bounds are inclusive: 100 gives Gold100, 101 gives Gold1000, 5001 gives Gold10000.
    /// </summary>
    public Sprite? GetGoldIcon(int amount) => amount switch
    {
        <= 100 => Gold100,
        <= 1000 => Gold1000,
        <= 5000 => Gold5000,
        _ => Gold10000,
    };

    /// <summary>
    /// Of several entries for one bundle the last counts. An index outside BoxSkins gives null,
    /// like a missing entry.
    /// </summary>
    public Sprite? GetBoxSkin(string bundleId) =>
        BoxSkinMap.LastOrDefault(entry => entry.BundleId == bundleId) is { } found ? BoxSkins.ElementAtOrDefault(found.BoxSkinIndex) : null;
}

public sealed record BoxMap(string BundleId, int BoxSkinIndex);
