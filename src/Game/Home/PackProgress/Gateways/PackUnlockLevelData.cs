namespace Vantrel.Game.Home.PackProgress.Gateways;

/// <summary>A pack, and the level whose win opens it.</summary>
public readonly record struct PackUnlock(int Id, int UnlockLevel);

/// <summary>When each of the locked packs opens.</summary>
public sealed class PackUnlockLevelData : SettingsAsset
{
    public const string Address = "Data/Pack/UnlockLevel";

    public IReadOnlyList<PackUnlock> UnlockLevels { get; init; } = [];
}
