/*
 * Connects a loaded template's timelines to the scene through the provision's binding provider;
 * subclasses supply only the provision and the linger time.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Filling;

/// <summary>Loads the template of a step that fills a chest's ring.</summary>
public abstract class ChestFillLoader<T>(T provision, float lingerSeconds) : CongratulationLoader<T>(provision, lingerSeconds)
    where T : CongratulationProvisionBase
{
    protected override void Bind(Node instance)
    {
        ProvideTimelineBinding(instance, Provision.TimelineBindingProvider);
        // The second timeline is found by name, so the template's node must keep this one.
        ProvideTimelineBinding(instance.Find("NewProgressTimeline"), Provision.TimelineBindingProvider);
    }
}
