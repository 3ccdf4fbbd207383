/*
 * Puts the background at a given address below an anchor.
 */
using Vantrel.Game.Home.Flows.Anchoring;

namespace Vantrel.Game.Home.Backdrops;

public interface IBackgroundLoader
{
    void Load(IAnchor anchor, string uri);
}
