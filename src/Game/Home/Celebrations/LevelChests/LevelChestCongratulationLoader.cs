/*
 * Runs the shared chest fill loader on the level chest's provision, lingering for one second.
 */
using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public sealed class LevelChestCongratulationLoader(LevelChestCongratulationProvision provision)
    : ChestFillLoader<LevelChestCongratulationProvision>(provision, lingerSeconds: 1), ILevelChestCongratulationLoader;
