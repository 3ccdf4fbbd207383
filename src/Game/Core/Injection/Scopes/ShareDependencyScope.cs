namespace Vantrel.Game.Core.Injection.Scopes;

/// <summary>A scope on a template's root that can borrow the provider of whoever instantiated the template.</summary>
public sealed class ShareDependencyScope : DependencyScope
{
    private IDependencyProvider? _dependencyProvider;

    public void Share(IDependencyProvider provider) => _dependencyProvider = provider;

    public override IDependencyProvider GetDependencyProvider() => _dependencyProvider ?? base.GetDependencyProvider();
}
