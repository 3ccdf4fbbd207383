namespace Vantrel.Game.Core.Injection.Scopes;

/// <summary>Gives its node a dependency scope, from first use until the component is disabled.</summary>
public class DependencyScope : Component
{
    private IDependencyScope? _scope;

    public IDependencyScope Scope => Enabled
        ? _scope ??= DependencyManager.Instance.CreateScope()
        : throw new InvalidOperationException("DependencyScope is disabled!");

    public virtual IDependencyProvider GetDependencyProvider() => Scope.DependencyProvider;

    protected override void OnDisable()
    {
        _scope?.Dispose();
        _scope = null;
    }
}
