/*
 * Carries the two timeline bindings from provider to loader; both are null while none is provided.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationProvision : ProvisionBase
{
    public TimelineBindingProvider? LevelChestTimelineBinding { get; set; }

    public TimelineBindingProvider? StarsChestTimelineBinding { get; set; }
}
