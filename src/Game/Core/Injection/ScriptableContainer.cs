namespace Vantrel.Game.Core.Injection;

/// <summary>A <see cref="Injection.Container"/> that scenes can share as a settings asset.</summary>
public sealed class ScriptableContainer : SettingsAsset, IContainer
{
    public Container Container { get; } = new();

    public void Register<T>(T instance) => Container.Register(instance);

    public T? Resolve<T>() => Container.Resolve<T>();
}
