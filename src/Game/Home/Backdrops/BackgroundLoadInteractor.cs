/*
 * Turns a scene name into an address through the gateway, and passes it to the loader with the
 * anchor.
 */
using Vantrel.Game.Home.Flows.Anchoring;

namespace Vantrel.Game.Home.Backdrops;

public sealed class BackgroundLoadInteractor(IBackgroundGateway gateway, IBackgroundLoader loader) : IBackgroundLoadInteractor
{
    public void Load(IAnchor anchor, string sceneName) => loader.Load(anchor, gateway.GetBackground(sceneName));
}
