using System.Reflection;

namespace Vantrel.Foundation;

/// <summary>The start-up hooks of the foundation's own libraries.</summary>
public static class AutoRegistry
{
    public static void Register() => Add<Target33CompatModule>(module => module.OnInitialized());

    private static void Add<T>(Action<T> setUp) where T : new() =>
        Startup.Add(typeof(T).GetCustomAttribute<RegistryTypeAttribute>()!.LoadType, () => setUp(new T()));
}

/// <summary>Names the start-up phase in which <see cref="AutoRegistry"/> sets a class up.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RegistryTypeAttribute(Phase loadType) : Attribute
{
    public Phase LoadType => loadType;
}
