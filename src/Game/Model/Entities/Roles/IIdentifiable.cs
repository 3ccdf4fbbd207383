namespace Vantrel.Game.Model.Entities.Roles;

public interface IIdentifiable
{
    /// <summary>For an item its kind, for a level its number.</summary>
    int Identifier { get; }
}
