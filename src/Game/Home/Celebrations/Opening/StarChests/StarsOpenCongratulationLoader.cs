/*
 * Hands the star chest's provision to ChestOpenLoader, which does the loading and binding.
 */
namespace Vantrel.Game.Home.Celebrations.Opening.StarChests;

public sealed class StarsOpenCongratulationLoader(StarsOpenCongratulationProvision provision)
    : ChestOpenLoader<StarsOpenCongratulationProvision>(provision), IStarsOpenCongratulationLoader;
