/*
 * Holds one boolean for each stage of the pack's opening, and disposes the three together.
 */
using R3;

namespace Vantrel.Game.Home.Celebrations.Packs;

public sealed class PackOpenCongratulationPresentation : IDisposable
{
    public Value<bool> Show { get; } = new();

    public Value<bool> Open { get; } = new();

    public Value<bool> Collect { get; } = new();

    public void Dispose() => Disposable.Dispose(Show, Open, Collect);
}
