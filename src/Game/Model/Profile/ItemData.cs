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
        for (var index = 0; index < Count; index++)
            if (Definitions[index].Name == itemName)
                return index;
        return -1;
    }

    public ItemDefinition? QueryItem(string itemName) => Definitions.ElementAtOrDefault(QueryItemIndex(itemName));
}

public interface IItemDefinition
{
    string Name { get; }

    /// <summary>Gold for one unit, or 0 for what is not sold for gold.</summary>
    int Price { get; }
}

/// <summary>An entry of the item table.</summary>
public sealed class ItemDefinition : IItemDefinition
{
    [Stored("Name")] public string Name { get; init; } = "";
    [Stored("price")] public int Price { get; init; }
}

/// <summary>A live view of how many of an item the player has.</summary>
public sealed class Item(ItemDefinition definition, Func<int> count, Func<int> freeCount) : IItemDefinition
{
    public ItemDefinition Definition => definition;
    public string Name => definition.Name;
    public int Price => definition.Price;
    public int Count => count();
    public int FreeCount => freeCount();
}
