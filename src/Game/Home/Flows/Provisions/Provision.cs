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

/// <summary>Keeps a provision of its scope filled with the scene's nodes while it is enabled.</summary>
public abstract class OrrinProvider<T> : ScopedComponent
{
    protected IDependencyProvider DependencyProvider => DependencyScope.GetDependencyProvider();

    protected override void OnEnable() => OnProvide(Resolve<T>());

    protected abstract void OnProvide(T provision);

    protected override void OnDisable()
    {
        // Asking a scope that has already ended would open a new one.
        if (DependencyScope.IsActiveAndEnabled)
            OnUnset(Resolve<T>());
    }

    protected abstract void OnUnset(T provision);
}
