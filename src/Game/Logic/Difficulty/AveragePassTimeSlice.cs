/*
 * Gives the difficulty rule its times as if they were stored alone, though they are read from and
 * written to the AveragePassTime property of the LevelLayerGroup record.
 */
using Vantrel.Game.Core.Records;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>The recorded times, inside the group record.</summary>
public sealed class AveragePassTimeSlice(LevelLayerGroupStorage storage) : ScriptableStorageSlice<LevelLayerGroup, LevelsAveragePassTime>
{
    protected override IRecordStorage<LevelLayerGroup> GetStorage() => storage;

    protected override LevelsAveragePassTime GetData(LevelLayerGroup storageData) => storageData.AveragePassTime;

    protected override void SetData(LevelLayerGroup storageData, LevelsAveragePassTime data) => storageData.AveragePassTime = data;
}
