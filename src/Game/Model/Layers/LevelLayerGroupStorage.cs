using Vantrel.Game.Core.Records;

namespace Vantrel.Game.Model.Layers;

/// <summary>Stores which difficulty group the player is in. The loading scene and the level scene share one.</summary>
public sealed class LevelLayerGroupStorage : ScriptableStorage<LevelLayerGroup>
{
    public const string Address = "Storages/LevelLayerGroup";

    public static LevelLayerGroupStorage Shared => Assets.Require<LevelLayerGroupStorage>(Address);

    public void ClearStorage() => Clear();
}
