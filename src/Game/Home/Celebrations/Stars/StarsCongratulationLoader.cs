/*
 * Binds the shared chest fill loader to the stars' provision, with a linger of 3 seconds.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationLoader(StarsCongratulationProvision provision)
    : ChestFillLoader<StarsCongratulationProvision>(provision, lingerSeconds: 3), IStarsCongratulationLoader;
