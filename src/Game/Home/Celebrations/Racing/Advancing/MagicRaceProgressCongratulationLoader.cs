/*
 * Loads the race progress step through the shared loader base, with a linger of three seconds, and
 * hands the bound instance the provision's timeline binding.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationLoader(MagicRaceProgressCongratulationProvision provision)
    : CongratulationLoader<MagicRaceProgressCongratulationProvision>(provision, lingerSeconds: 3), IMagicRaceProgressCongratulationLoader
{
    protected override void Bind(Node instance) => ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
}
