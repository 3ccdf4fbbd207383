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
        var arguments = Array.ConvertAll(constructor.GetParameters(), parameter => resolve(parameter.ParameterType) ?? Without(parameter));
        return constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null);
    }

    /// <summary>Only a parameter that is declared as nullable may go without its object. For any other a registration is missing.</summary>
    private static object? Without(ParameterInfo parameter)
    {
        if (new NullabilityInfoContext().Create(parameter).WriteState != NullabilityState.Nullable)
            Log.Error($"{parameter.Member.DeclaringType!.Name} gets null for its {parameter.ParameterType.Name}, which is not registered.");
        return null;
    }
}
