namespace Vantrel.Game.Model.Profile;

public interface IItemDefinition
{
    string Name { get; }

    /// <summary>Gold for one unit.</summary>
    int Price { get; }
}

/// <summary>An entry of the item table.</summary>
public sealed class ItemDefinition : IItemDefinition
{
    [Stored("Name")] public string Name { get; init; } = "";
    [Stored("price")] public int Price { get; init; }
}
