using System.Collections.Concurrent;

namespace Vantrel.Engine.Lifetime;

/// <summary>
/// The devices and platform services of this host. Whoever makes the host installs the real ones; the rest fall back to stand-ins.
/// </summary>
public static class Devices
{
    private static readonly HostLocal<ConcurrentDictionary<Type, object>> _installed = new(() => []);

    public static T Install<T>(T device) where T : class => (T)(_installed.Value[typeof(T)] = device);

    public static T? Find<T>() where T : class => _installed.Value.TryGetValue(typeof(T), out var device) ? (T)device : null;

    public static T Get<T>(Func<T> standIn) where T : class => Find<T>() ?? (T)_installed.Value.GetOrAdd(typeof(T), standIn());
}
