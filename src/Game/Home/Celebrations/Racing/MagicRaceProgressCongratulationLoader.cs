/*
 * Gathers the loading side of race progress: the provider is typed by the provision, and the
 * loader passes that same provision type to its base with a linger of three seconds.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Racing;

public interface IMagicRaceProgressCongratulationLoader : ICongratulationLoader;

public sealed class MagicRaceProgressCongratulationLoader(MagicRaceProgressCongratulationProvision provision)
    : CongratulationLoader<MagicRaceProgressCongratulationProvision>(provision, lingerSeconds: 3), IMagicRaceProgressCongratulationLoader
{
    /// <summary>
    /// The binding provider is read from the provision at the moment an instance is bound.
    /// </summary>
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}

public sealed class MagicRaceProgressCongratulationProvision : CongratulationProvisionBase;

public sealed class MagicRaceProgressCongratulationProvider : CongratulationProvider<MagicRaceProgressCongratulationProvision>;
