using System.Reflection;

namespace Vantrel.Game.Core.Injection;

/// <summary>Builds objects whose constructor arguments come from a service provider. Nothing is cached.</summary>
public sealed class ObjectFactory(IServiceProvider serviceProvider) : IServiceProvider
{
    public object Create(Type type) => Construct(type, GetService);

    public T Create<T>() => (T)Create(typeof(T));

    public object? GetService(Type serviceType) => serviceProvider.GetService(serviceType);

    internal static object Construct(Type type, Func<Type, object?> resolve)
    {
        // The constructor that is declared first is used. Reflection lists them in no fixed order, but their metadata tokens follow
        // the order of declaration.
        var constructor = type.GetConstructors().MinBy(candidate => candidate.MetadataToken)
            ?? throw new InvalidOperationException($"{type.Name} needs a public constructor to be built by the container.");
        var arguments = Array.ConvertAll(constructor.GetParameters(), parameter => resolve(parameter.ParameterType));
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }
}
