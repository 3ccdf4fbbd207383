/*
 * Loads the template that fills the pack bar, and binds the timeline on the instance itself, not
 * on a child, with the provision's bindings.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationLoader(PackUnlockCongratulationProvision provision)
    : CongratulationLoader<PackUnlockCongratulationProvision>(provision), IPackUnlockCongratulationLoader
{
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}
