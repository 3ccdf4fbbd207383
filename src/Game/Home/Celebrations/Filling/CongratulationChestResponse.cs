using Chest = Vantrel.Game.Home.Records.Entities.Chest;

namespace Vantrel.Game.Home.Celebrations.Filling;

/// <summary>Where a chest stood before a level, and what the level added.</summary>
public sealed record CongratulationChestResponse(
    int UnlockRequired, int PreviousChestCount, int ChestCount, int PreviousProgressValue, int AddProgressValue, int ShowAddCount)
{
    /// <summary>For a chest that already holds what was added.</summary>
    public static CongratulationChestResponse Of(Chest chest, int added, int shown) => new(
        chest.UnlockRequired,
        PreviousChestCount: chest.Count - chest.CalculateNewChestCountByReduceProgress(added),
        ChestCount: chest.Count,
        PreviousProgressValue: chest.CalculateOverflowValueByReduceProgress(added),
        AddProgressValue: added,
        ShowAddCount: shown);
}
