/*
 * Groups the types that load the star chest's opening. The provider fills the provision, and the
 * loader takes from it the ring to empty and the timeline binding to apply.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Opening;

public interface IStarsOpenCongratulationLoader : ICongratulationLoader;

public sealed class StarsOpenCongratulationLoader(StarsOpenCongratulationProvision provision)
    : ChestOpenLoader<StarsOpenCongratulationProvision>(provision), IStarsOpenCongratulationLoader;

public sealed class StarsOpenCongratulationProvision : BarProvision;

public sealed class StarsOpenCongratulationProvider : BarProvider<StarsOpenCongratulationProvision>;
