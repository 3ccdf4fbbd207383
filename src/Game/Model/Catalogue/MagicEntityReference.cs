/*
 * Describes a magic tile's model, with an id computed from its name.
 */
namespace Vantrel.Game.Model.Catalogue;

public sealed class MagicEntityReference : ModelReference
{
    [Stored("name")] public string Name { get; init; } = "";

    public int ItemId => StableHash.Of(Name);
}
