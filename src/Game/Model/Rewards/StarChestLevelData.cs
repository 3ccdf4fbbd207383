using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Rewards;

/// <summary>The levels from which the star chest is offered.</summary>
[AddressablePath("Data/StarChestLevelData")]
public sealed class StarChestLevelData : SettingsAsset
{
    [Stored("unlocks")] public List<StarChestUnlock> StarChestUnlocks { get; init; } = [];
}

public readonly record struct StarChestUnlock([property: Stored("unlockLevel")] int UnlockLevel, [property: Stored("state")] bool State);
