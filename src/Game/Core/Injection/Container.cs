namespace Vantrel.Game.Core.Injection;

/// <summary>A registry of ready-made instances by type.</summary>
public interface IContainer
{
    void Register<T>(T instance);

    T? Resolve<T>();
}

/// <summary>The registry itself. Nothing in the game uses it.</summary>
public sealed class Container : IContainer
{
    private readonly Dictionary<Type, object?> _typeMap = [];

    public void Register<T>(T instance) => _typeMap[typeof(T)] = instance;

    public T? Resolve<T>() => _typeMap.TryGetValue(typeof(T), out var instance) ? (T?)instance : default;
}

/// <summary>A <see cref="Injection.Container"/> that scenes can share as a settings asset. Nothing in the game uses it.</summary>
public sealed class ScriptableContainer : SettingsAsset, IContainer
{
    public Container Container { get; } = new();

    public void Register<T>(T instance) => Container.Register(instance);

    public T? Resolve<T>() => Container.Resolve<T>();
}
