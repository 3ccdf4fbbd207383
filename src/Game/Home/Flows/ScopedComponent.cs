using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Injection.Scopes;

namespace Vantrel.Game.Home.Flows;

/// <summary>A component that takes its objects from a dependency scope.</summary>
public abstract class ScopedComponent : Component
{
    /// <summary>By default the nearest one on or above the node.</summary>
    public DependencyScope DependencyScope
    {
        get => field ??= Node.GetAbove<DependencyScope>()
            ?? throw new InvalidOperationException($"{GetType().Name} on \"{Node.Path}\" needs a DependencyScope on or above its node.");
        set;
    }

    protected T Resolve<T>() => DependencyScope.GetDependencyProvider().GetRequiredDependency<T>();
}
