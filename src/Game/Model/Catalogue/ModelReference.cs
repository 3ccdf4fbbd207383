namespace Vantrel.Game.Model.Catalogue;

/// <summary>What every catalogue entry tells: the address of a model, and how it sits in the slot bar.</summary>
public abstract class ModelReference
{
    public static Vector3 DefaultCollectScale => new(0.6f);

    [Stored("entityAsset")] public string EntityAsset { get; init; } = "";
    [Stored("centerOffset")] public Vector3 CenterOffset { get; init; }
    [Stored("collectScale")] public Vector3 CollectScale { get; init; } = DefaultCollectScale;
    [Stored("collectRotation")] public Vector3 CollectRotation { get; init; }
}
