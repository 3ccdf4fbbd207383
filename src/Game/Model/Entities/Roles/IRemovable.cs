namespace Vantrel.Game.Model.Entities.Roles;

/// <summary>An item that a skill or booster may take straight off the board.</summary>
public interface IRemovable : IIdentifiable
{
    bool IsRemovable { get; }

    /// <summary>Holds the item still and out of play. Making it vanish is the caller's part.</summary>
    void OnRemove();
}
