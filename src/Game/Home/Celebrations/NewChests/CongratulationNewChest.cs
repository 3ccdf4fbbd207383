namespace Vantrel.Game.Home.Celebrations.NewChests;

/// <summary>Whether a level has filled a chest, so that a fresh one takes its place.</summary>
public sealed class CongratulationNewChest(int chestCount = 0)
{
    public bool IsUnlocked => chestCount > 0;

    public static CongratulationNewChest CreateInstance(int chestCount) => new(chestCount);
}
