/*
 * Casts the provider's object to the asked type, or throws with the type's name on null.
 */
namespace Vantrel.Game.Core.Injection;

public static class DependencyProviderExtensions
{
    public static T GetRequiredDependency<T>(this IDependencyProvider provider) =>
        (T)(provider.GetDependency(typeof(T)) ?? throw new ArgumentNullException(typeof(T).Name));
}
