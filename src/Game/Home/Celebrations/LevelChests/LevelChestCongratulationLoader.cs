using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.LevelChests;

public interface ILevelChestCongratulationLoader : ICongratulationLoader;

public sealed class LevelChestCongratulationLoader(LevelChestCongratulationProvision provision)
    : ChestFillLoader<LevelChestCongratulationProvision>(provision, lingerSeconds: 1), ILevelChestCongratulationLoader;

public sealed class LevelChestCongratulationProvision : CongratulationProvisionBase;

public sealed class LevelChestCongratulationProvider : CongratulationProvider<LevelChestCongratulationProvision>;
