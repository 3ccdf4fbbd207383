namespace Vantrel.Game.Core.Injection;

/// <summary>Hands out the object registered for a type, or null when there is no registration.</summary>
public interface IDependencyProvider
{
    object? GetDependency(Type type);
}
