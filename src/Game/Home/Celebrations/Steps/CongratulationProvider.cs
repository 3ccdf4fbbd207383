using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>Says which template a step shows, and where.</summary>
public abstract class TemplateProvider<T> : OrrinProvider<T> where T : ProvisionBase
{
    public required AssetRef<Template> Reference { get; init; }

    public required Node LoadAnchor { get; init; }

    protected override void OnProvide(T provision) => (provision.PrefabReference, provision.LoadAnchor, provision.Provider) = (Reference, LoadAnchor, DependencyProvider);

    protected override void OnUnset(T provision) => (provision.PrefabReference, provision.LoadAnchor, provision.Provider) = (null, null, null);
}

/// <summary>Also names the nodes of the scene that the template's timeline drives.</summary>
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
