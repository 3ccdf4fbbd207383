/*
 * Lends the two timeline bindings set on this template to the provision, where the loader reads
 * them, and takes them back when the template is unset.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationProvider : TemplateProvider<NewChestCongratulationProvision>
{
    public required TimelineBindingProvider LevelChestTimelineBinding { get; init; }

    public required TimelineBindingProvider StarsChestTimelineBinding { get; init; }

    protected override void OnProvide(NewChestCongratulationProvision provision)
    {
        base.OnProvide(provision);
        provision.LevelChestTimelineBinding = LevelChestTimelineBinding;
        provision.StarsChestTimelineBinding = StarsChestTimelineBinding;
    }

    protected override void OnUnset(NewChestCongratulationProvision provision)
    {
        base.OnUnset(provision);
        // Cleared together, so that the provision keeps no binding from a provider that is no
        // longer set.
        provision.LevelChestTimelineBinding = provision.StarsChestTimelineBinding = null;
    }
}
