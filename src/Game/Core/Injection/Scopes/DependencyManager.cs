/*
 * Joins one root collection with the factory that opens scopes on it, behind a replaceable
 * Instance. Registrations go straight to the root, whose map the scopes share, so one added later
 * also reaches scopes already open. Singletons are built and kept in the root, scoped objects in
 * the scope they are asked from.
 */
namespace Vantrel.Game.Core.Injection.Scopes;

/// <summary>The game's one root collection of registrations, and the source of its scopes.</summary>
public sealed class DependencyManager : IDependencyScopeFactory, IDependencyCollection, IDisposable
{
    private static readonly HostLocal<DependencyManager> _instance = new(() => new DependencyManager());

    private readonly DependencyCollection _dependencyCollection = new();
    private readonly DependencyScopeFactory _dependencyScopeFactory;

    public DependencyManager() => _dependencyScopeFactory = new DependencyScopeFactory(_dependencyCollection);

    public static DependencyManager Instance
    {
        get => _instance.Value;
        set => _instance.Value = value;
    }

    public IDependencyScope CreateScope() => _dependencyScopeFactory.CreateScope();

    public bool Contains(Type declaration) => _dependencyCollection.Contains(declaration);

    public void AddDescriptor(Type declaration, Type implementation, Lifetime lifetime) =>
        _dependencyCollection.AddDescriptor(declaration, implementation, lifetime);

    public void RemoveDescriptor(Type declaration) => _dependencyCollection.RemoveDescriptor(declaration);

    /// <summary>
    /// Disposes what the root itself created; an open scope disposes its own objects.
    /// </summary>
    public void Dispose() => _dependencyCollection.Dispose();
}
