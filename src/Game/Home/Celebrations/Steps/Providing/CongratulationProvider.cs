using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

/// <summary>A provider that also names the nodes of the scene that the template's timeline drives.</summary>
public abstract class CongratulationProvider<T> : TemplateProvider<T> where T : CongratulationProvisionBase
{
    public required TimelineBindingProvider TimelineBindingProvider { get; init; }

    protected override void OnProvide(T provision)
    {
        base.OnProvide(provision);
        provision.TimelineBindingProvider = TimelineBindingProvider;
    }

    protected override void OnUnset(T provision)
    {
        base.OnUnset(provision);
        provision.TimelineBindingProvider = null;
    }
}
