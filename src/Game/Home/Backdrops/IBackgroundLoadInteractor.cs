/*
 * Loads the background that belongs to a scene's name below an anchor.
 */
using Vantrel.Game.Home.Flows.Anchoring;

namespace Vantrel.Game.Home.Backdrops;

public interface IBackgroundLoadInteractor
{
    void Load(IAnchor anchor, string sceneName);
}
