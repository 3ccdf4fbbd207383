using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Injection.Scopes;

namespace Vantrel.Game.Home.Flows.Provisions;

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
