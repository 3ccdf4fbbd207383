/*
 * Groups the types that load the level chest's opening. The provider fills the provision, and the
 * loader takes from it the ring to empty and the timeline binding to apply.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening;

public interface ILevelOpenCongratulationLoader : ICongratulationLoader;

public sealed class LevelOpenCongratulationLoader(LevelOpenCongratulationProvision provision)
    : ChestOpenLoader<LevelOpenCongratulationProvision>(provision), ILevelOpenCongratulationLoader;

public sealed class LevelOpenCongratulationProvision : BarProvision;

public sealed class LevelOpenCongratulationProvider : BarProvider<LevelOpenCongratulationProvision>;
