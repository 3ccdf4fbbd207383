/*
 * Wraps a new child collection in a scope that owns it. Disposing the scope disposes the child's
 * objects and drops the child, so a later read of DependencyProvider throws and a second Dispose
 * does nothing.
 */
namespace Vantrel.Game.Core.Injection.Scopes;

/// <summary>Opens scopes as fresh children of one collection.</summary>
public sealed class DependencyScopeFactory(DependencyCollection collection) : IDependencyScopeFactory
{
    public IDependencyScope CreateScope() => new Scope(new DependencyCollection(collection));

    private sealed class Scope(DependencyCollection child) : IDependencyScope
    {
        private DependencyCollection? _child = child;

        public IDependencyProvider DependencyProvider => _child ?? throw new ObjectDisposedException(nameof(IDependencyScope));

        public void Dispose()
        {
            _child?.Dispose();
            _child = null;
        }
    }
}
