using System.Reflection;
using Vantrel.Foundation.Permissions;
using Vantrel.Foundation.Registry;

namespace Vantrel.Foundation;

/// <summary>The start-up hooks of the foundation's own libraries.</summary>
public static class AutoRegistry
{
    public static void Register() => Add<Target33CompatModule>(module => module.OnInitialized());

    private static void Add<T>(Action<T> setUp) where T : new() =>
        Startup.Add(typeof(T).GetCustomAttribute<RegistryTypeAttribute>()!.LoadType, () => setUp(new T()));
}
