namespace Vantrel.Game.Core.Injection;

/// <summary>A registry of ready-made instances by type.</summary>
public interface IContainer
{
    void Register<T>(T instance);

    T? Resolve<T>();
}
