/*
 * Carries the pattern's sprite and the play flag from presenter to view as observable values.
 */
using R3;

namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public sealed class FlowIconsPresentation : IDisposable
{
    public Value<Sprite?> Sprite { get; } = new();

    public Value<bool> Play { get; } = new();

    public void Dispose() => Disposable.Dispose(Sprite, Play);
}
