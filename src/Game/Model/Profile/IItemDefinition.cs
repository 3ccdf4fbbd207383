namespace Vantrel.Game.Model.Profile;

public interface IItemDefinition
{
    string Name { get; }

    /// <summary>Gold for one unit.</summary>
    int Price { get; }
}
