/*
 * Reads and replaces only the Group property of the LevelLayerGroup record, leaving the record's
 * other values untouched; the name may be null in both directions.
 */
using Vantrel.Game.Core.Records;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>The name of the player's group, inside the group record.</summary>
public sealed class GroupSlice(LevelLayerGroupStorage storage) : ScriptableStorageSlice<LevelLayerGroup, string?>
{
    protected override IRecordStorage<LevelLayerGroup> GetStorage() => storage;

    protected override string? GetData(LevelLayerGroup storageData) => storageData.Group;

    protected override void SetData(LevelLayerGroup storageData, string? data) => storageData.Group = data;
}
