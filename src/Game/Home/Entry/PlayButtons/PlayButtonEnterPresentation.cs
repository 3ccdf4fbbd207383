/*
 * Carries the play flag from presenter to view, even to one that subscribes late.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public sealed class PlayButtonEnterPresentation : IDisposable
{
    public Value<bool> Play { get; } = new();

    public void Dispose() => Play.Dispose();
}
