/*
 * Finds the entry of a magic tile by name, through a dictionary that is built from the list on
 * first use and then kept.
 */
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Catalogue;

/// <summary>The catalogue of the magic tiles' items.</summary>
[AddressablePath("Data/MagicEntityData")]
public sealed class MagicEntityData : SettingsAsset
{
    [Stored("entityReferences")] public List<MagicEntityReference> EntityReferences { get; init; } = [];

    /// <summary>
    /// Names must be unique, since ToDictionary throws on a duplicate.
    /// </summary>
    public IReadOnlyDictionary<string, MagicEntityReference> EntityDict => field ??= EntityReferences.ToDictionary(tile => tile.Name);

    public (MagicEntityReference? Reference, bool Found) QueryByName(string magicName) => EntityDict.Query(magicName);
}

public sealed class MagicEntityReference : ModelReference
{
    [Stored("name")] public string Name { get; init; } = "";

    public int ItemId => StableHash.Of(Name);
}
