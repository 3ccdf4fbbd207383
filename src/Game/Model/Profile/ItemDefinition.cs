namespace Vantrel.Game.Model.Profile;

/// <summary>An entry of the item table.</summary>
public sealed class ItemDefinition : IItemDefinition
{
    [Stored("Name")] public string Name { get; init; } = "";
    [Stored("price")] public int Price { get; init; }
}
