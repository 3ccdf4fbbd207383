using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Stars;

public interface IStarsCongratulationLoader : ICongratulationLoader;

public sealed class StarsCongratulationLoader(StarsCongratulationProvision provision)
    : ChestFillLoader<StarsCongratulationProvision>(provision, lingerSeconds: 3), IStarsCongratulationLoader;

public sealed class StarsCongratulationProvision : CongratulationProvisionBase;

public sealed class StarsCongratulationProvider : CongratulationProvider<StarsCongratulationProvision>;
