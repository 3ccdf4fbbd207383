/*
 * Holds one flag per chest, raised by the presenter to start that chest's timeline.
 */
using R3;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationPresentation : IDisposable
{
    public Value<bool> LevelChest { get; } = new();

    public Value<bool> StarsChest { get; } = new();

    public void Dispose() => Disposable.Dispose(LevelChest, StarsChest);
}
