/*
 * Observable state that the presenter writes and the view subscribes to; Dispose releases both
 * values.
 */
using R3;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationPresentation : IDisposable
{
    public Value<string> Tip { get; } = new("");

    public Value<bool> IsPlaying { get; } = new();

    public void Dispose() => Disposable.Dispose(Tip, IsPlaying);
}
