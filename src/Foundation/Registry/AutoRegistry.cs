/*
 * Registers start-up hooks with Startup, under the phase named by each class's RegistryType
 * attribute.
 */
using System.Reflection;
using Vantrel.Foundation.Permissions;

namespace Vantrel.Foundation.Registry;

/// <summary>The start-up hooks of the foundation's own libraries.</summary>
public static class AutoRegistry
{
    public static void Register() => Add<Target33CompatModule>(module => module.OnInitialized());

    /// <summary>
    /// A class without that attribute makes registration throw. The object is created only when the
    /// start-up action runs.
    /// </summary>
    private static void Add<T>(Action<T> setUp) where T : new() =>
        Startup.Add(typeof(T).GetCustomAttribute<RegistryTypeAttribute>()!.LoadType, () => setUp(new T()));
}
