using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public interface IPackUnlockCongratulationLoader : ICongratulationLoader;

public sealed class PackUnlockCongratulationLoader(PackUnlockCongratulationProvision provision)
    : CongratulationLoader<PackUnlockCongratulationProvision>(provision), IPackUnlockCongratulationLoader
{
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}

public sealed class PackUnlockCongratulationProvision : CongratulationProvisionBase;

public sealed class PackUnlockCongratulationProvider : CongratulationProvider<PackUnlockCongratulationProvision>;
