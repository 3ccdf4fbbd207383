namespace Vantrel.Game.Home.ChestEntrances;

public enum CollectibleType { Level, Star }

/// <summary>The chests that are ready, and how far the next one is.</summary>
public sealed record ChestResponse(int Count, float Progress);

/// <summary>A copy of a chest's counters. An entrance lowers it to show the chest as it was before the last win.</summary>
public sealed class Chest(int totalValue, int unlockedValue, int unlockRequired, int lastAddedValue)
{
    public int Count => (totalValue - unlockedValue) / unlockRequired;

    public int OverflowValue => (totalValue - unlockedValue) % unlockRequired;

    public float Progress => (float)OverflowValue / unlockRequired;

    public int LastAddedValue => lastAddedValue;

    public void ReduceProgress(int value) => totalValue -= value;

    public ChestResponse ToResponse() => new(Count, Progress);

    public override string ToString() =>
        $"_totalValue: {totalValue}, _unlockedValue: {unlockedValue}, "
        + $"_unlockRequired: {unlockRequired}, _lastAddedValue: {lastAddedValue}, "
        + $"OverflowValue: {OverflowValue}, Count: {Count}, Progress: {Progress}, LastAddedValue: {LastAddedValue}";
}
