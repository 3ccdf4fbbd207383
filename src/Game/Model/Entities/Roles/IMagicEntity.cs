/*
 * Exposes the name of the magic tile behind an item.
 */
namespace Vantrel.Game.Model.Entities.Roles;

public interface IMagicEntity
{
    string MagicName { get; }
}
