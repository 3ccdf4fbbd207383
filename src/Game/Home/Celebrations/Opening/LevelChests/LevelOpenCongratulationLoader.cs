/*
 * Hands the level chest's provision to ChestOpenLoader, which does the loading and binding.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.LevelChests;

public sealed class LevelOpenCongratulationLoader(LevelOpenCongratulationProvision provision)
    : ChestOpenLoader<LevelOpenCongratulationProvision>(provision), ILevelOpenCongratulationLoader;
