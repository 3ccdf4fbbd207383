using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Profile;

/// <summary>The table of what a player can own. Saved counts are indexed by it, so entries are only ever appended.</summary>
[AddressablePath("Data/ItemData")]
public sealed class ItemData : SettingsAsset
{
    [Stored("items")] public List<ItemDefinition> Definitions { get; init; } = [];

    public int Count => Definitions.Count;

    /// <summary>The item's position, or -1.</summary>
    public int QueryItemIndex(string itemName)
    {
        for (int index = 0; index < Count; index++)
            if (Definitions[index].Name == itemName) return index;
        return -1;
    }

    public ItemDefinition? QueryItem(string itemName) => Definitions.ElementAtOrDefault(QueryItemIndex(itemName));
}
