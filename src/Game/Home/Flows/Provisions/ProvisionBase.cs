using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Flows.Provisions;

/// <summary>What a step loads, and where to. The scene's provider fills it and the step's loader reads it.</summary>
public abstract class ProvisionBase
{
    public AssetRef<Template>? PrefabReference { get; set; }

    public Node? LoadAnchor { get; set; }

    /// <summary>The scope from which the views inside the template resolve.</summary>
    public IDependencyProvider? Provider { get; set; }
}
