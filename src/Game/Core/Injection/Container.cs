namespace Vantrel.Game.Core.Injection;

public sealed class Container : IContainer
{
    private readonly Dictionary<Type, object?> _typeMap = [];

    public void Register<T>(T instance) => _typeMap[typeof(T)] = instance;

    public T? Resolve<T>() => _typeMap.TryGetValue(typeof(T), out var instance) ? (T?)instance : default;
}
