namespace Vantrel.Game.Model.Profile;

/// <summary>A live view of how many of an item the player has.</summary>
public sealed class Item(ItemDefinition definition, Func<int> count, Func<int> freeCount) : IItemDefinition
{
    public ItemDefinition Definition => definition;
    public string Name => definition.Name;
    public int Price => definition.Price;
    public int Count => count();
    public int FreeCount => freeCount();
}
