/*
 * Holds the flag that starts the entry timeline, and disposes it.
 */
namespace Vantrel.Game.Home.Entry;

public sealed class HomeEnterPresentation : IDisposable
{
    public Value<bool> IsPlaying { get; } = new();

    public void Dispose() => IsPlaying.Dispose();
}
