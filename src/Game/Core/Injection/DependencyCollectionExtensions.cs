/*
 * Lets registrations be written with type parameters and chained. The AddSingleton and AddScoped
 * overloads end in the generic AddDescriptor, which hands both types to the collection's own
 * method and returns the collection. The constraint makes the compiler reject an implementation
 * that does not fit its declaration.
 */
namespace Vantrel.Game.Core.Injection;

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
        // Passing the types as values selects the interface's own method, so this does not call
        // itself.
        collection.AddDescriptor(typeof(TDeclaration), typeof(TImplementation), lifetime);
        return collection;
    }
}
