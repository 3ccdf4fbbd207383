/*
 * Maps a requested type to the class that is built for it, and builds it on demand. GetDependency
 * finds the descriptor, passes singletons up to the parent, and otherwise returns the cached
 * object or calls Create. Create goes through Construct to ObjectFactory, which calls back into
 * GetDependency for each constructor parameter, so one request can build a whole object graph.
 * Parent and children share one registration map, while the cache and the dispose list belong to
 * each collection.
 */
namespace Vantrel.Game.Core.Injection;

/// <summary>Takes registrations: which class is built when a type is asked for, and how long it lives.</summary>
public interface IDependencyCollection
{
    void AddDescriptor(Type declaration, Type implementation, Lifetime lifetime);
}

public enum Lifetime
{
    /// <summary>One instance for the root collection and all its scopes.</summary>
    Singleton,

    /// <summary>One instance for each scope.</summary>
    Scoped,

    /// <summary>A new instance for each request.</summary>
    Transient,
}

/// <summary>Typed, chainable registrations.</summary>
public static class DependencyCollectionExtensions
{
    public static IDependencyCollection AddSingleton<T>(this IDependencyCollection collection) => collection.AddSingleton<T, T>();

    public static IDependencyCollection AddSingleton<TDeclaration, TImplementation>(this IDependencyCollection collection)
        where TImplementation : TDeclaration => collection.AddDescriptor<TDeclaration, TImplementation>(Lifetime.Singleton);

    public static IDependencyCollection AddScoped<T>(this IDependencyCollection collection) => collection.AddScoped<T, T>();

    public static IDependencyCollection AddScoped<TDeclaration, TImplementation>(this IDependencyCollection collection)
        where TImplementation : TDeclaration => collection.AddDescriptor<TDeclaration, TImplementation>(Lifetime.Scoped);

    public static IDependencyCollection AddDescriptor<TDeclaration, TImplementation>(
        this IDependencyCollection collection, Lifetime lifetime)
        where TImplementation : TDeclaration
    {
        collection.AddDescriptor(typeof(TDeclaration), typeof(TImplementation), lifetime);
        return collection;
    }
}

/// <summary>Hands out the object registered for a type, or null when there is no registration.</summary>
public interface IDependencyProvider
{
    object? GetDependency(Type type);
}

public static class DependencyProviderExtensions
{
    /// <summary>
    /// Turns a missing registration into an exception that carries the type's name.
    /// </summary>
    public static T GetRequiredDependency<T>(this IDependencyProvider provider) =>
        (T)(provider.GetDependency(typeof(T)) ?? throw new ArgumentNullException(typeof(T).Name));
}

/// <summary>
/// The dependency container, which builds registered classes through their constructors. A child shares its parent's registrations
/// and singletons, but has its own scoped instances.
/// </summary>
public sealed class DependencyCollection : IDependencyProvider, IDependencyCollection, IDisposable
{
    private readonly DependencyCollection? _root;
    /// <summary>
    /// A child holds the same dictionary object as its parent, so a registration added or removed
    /// through either is seen by both.
    /// </summary>
    private readonly Dictionary<Type, Descriptor> _dependencyMap;
    private readonly Dictionary<Type, object> _dependencyCache = [];
    private readonly List<IDisposable> _disposables = [];
    /// <summary>
    /// Types whose construction is running in this collection, outermost first. A singleton asked
    /// for through a child is tracked in the root's list instead.
    /// </summary>
    private readonly List<Type> _underConstruction = [];

    public DependencyCollection() => _dependencyMap = [];

    public DependencyCollection(DependencyCollection parent)
    {
        _root = parent;
        _dependencyMap = parent._dependencyMap;
    }

    public bool Contains(Type declaration) => _dependencyMap.ContainsKey(declaration);

    /// <summary>
    /// A second registration of a type replaces the first.
    /// </summary>
    public void AddDescriptor(Type declaration, Type implementation, Lifetime lifetime) =>
        _dependencyMap[declaration] = new Descriptor(declaration, implementation, lifetime);

    public void RemoveDescriptor(Type declaration) => _dependencyMap.Remove(declaration);

    public object? GetDependency(Type type)
    {
        if (!_dependencyMap.TryGetValue(type, out var descriptor))
            return null;
        // The request is handed up until it reaches the root, so a singleton's own arguments are
        // resolved there too, scoped ones included.
        if (descriptor.Lifetime == Lifetime.Singleton && _root is not null)
            return _root.GetDependency(type);
        return _dependencyCache.GetValueOrDefault(type) ?? Create(descriptor);
    }

    private object Create(Descriptor descriptor)
    {
        var instance = Construct(descriptor);
        if (descriptor.Lifetime != Lifetime.Transient)
            _dependencyCache[descriptor.DeclarationType] = instance;
        // Transients are listed as well, so they stay referenced until Dispose. An argument is
        // created before its owner and therefore stands earlier in the list.
        if (instance is IDisposable disposable)
            _disposables.Add(disposable);
        return instance;
    }

    private object Construct(Descriptor descriptor)
    {
        var type = descriptor.DeclarationType;
        // If Shop needs Cart and Cart needs Shop, the list holds Shop, Cart when Shop is asked for
        // again, and the message reads Shop -> Cart -> Shop.
        if (_underConstruction.Contains(type))
        {
            var cycle = string.Join(" -> ", _underConstruction.Append(type).Select(link => link.Name));
            throw new InvalidOperationException($"Dependencies form a cycle: {cycle}.");
        }

        _underConstruction.Add(type);
        try
        {
            return ObjectFactory.Construct(descriptor.ImplementationType, GetDependency);
        }
        finally
        {
            // Runs even when a constructor throws; a type left in the list would make the next
            // attempt to build it look like a cycle.
            _underConstruction.Remove(type);
        }
    }

    /// <summary>Disposes what this collection created, oldest first.</summary>
    public void Dispose()
    {
        foreach (var disposable in _disposables)
            disposable.Dispose();
        _disposables.Clear();
    }

    public sealed record Descriptor(Type DeclarationType, Type ImplementationType, Lifetime Lifetime);
}
