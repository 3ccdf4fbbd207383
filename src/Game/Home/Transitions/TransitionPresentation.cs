using R3;

namespace Vantrel.Game.Home.Transitions;

/// <summary>The state of the cover between two scenes.</summary>
public sealed class TransitionPresentation : IDisposable
{
    public Value<bool> Enter { get; } = new();

    public Value<bool> Exit { get; } = new();

    /// <summary>Whether the cover moves, or jumps to its last pose.</summary>
    public Value<bool> Transition { get; } = new();

    public void Dispose() => Disposable.Dispose(Enter, Exit, Transition);
}
