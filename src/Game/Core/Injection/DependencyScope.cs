namespace Vantrel.Game.Core.Injection;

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

/// <summary>A scope on a template's root that can borrow the provider of whoever instantiated the template.</summary>
public sealed class ShareDependencyScope : DependencyScope
{
    private IDependencyProvider? _dependencyProvider;

    public void Share(IDependencyProvider provider) => _dependencyProvider = provider;

    public override IDependencyProvider GetDependencyProvider() => _dependencyProvider ?? base.GetDependencyProvider();
}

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

    public void Dispose() => _dependencyCollection.Dispose();
}

/// <summary>A set of scoped objects that are disposed together.</summary>
public interface IDependencyScope : IDisposable
{
    IDependencyProvider DependencyProvider { get; }
}

public interface IDependencyScopeFactory
{
    IDependencyScope CreateScope();
}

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
