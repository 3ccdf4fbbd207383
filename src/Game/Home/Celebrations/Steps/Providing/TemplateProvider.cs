/*
 * Fills a step's provision when the provider is enabled and empties it on disable, so the step's
 * loader has to read it in between.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

/// <summary>Says which template a step shows, and where.</summary>
public abstract class TemplateProvider<T> : OrrinProvider<T> where T : ProvisionBase
{
    public required AssetRef<Template> Reference { get; init; }

    public required Node LoadAnchor { get; init; }

    protected override void OnProvide(T provision)
    {
        provision.PrefabReference = Reference;
        provision.LoadAnchor = LoadAnchor;
        provision.Provider = DependencyProvider;
    }

    protected override void OnUnset(T provision)
    {
        // With these cleared, a CongratulationLoader that loads later throws instead of building
        // from a disabled provider's values.
        provision.PrefabReference = null;
        provision.LoadAnchor = null;
        provision.Provider = null;
    }
}
