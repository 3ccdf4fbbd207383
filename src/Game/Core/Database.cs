using System.Reflection;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Core;

/// <summary>The data tables by type, each loaded when it is first asked for.</summary>
public static class Database
{
    private static readonly HostLocal<Dictionary<Type, object>> _tables = new(() => []);
    private static readonly HostLocal<AudioData> _audioData = new(Create<AudioData>);

    public static AudioData AudioData => _audioData.Value;

    /// <summary>Replaces the table of that type.</summary>
    public static void Register<T>(T data) where T : class => _tables.Value[typeof(T)] = data;

    public static T Resolve<T>() where T : class
    {
        if (!_tables.Value.TryGetValue(typeof(T), out var table))
            _tables.Value[typeof(T)] = table = Create<T>();
        return (T)table;
    }

    public static T Create<T>() where T : class
    {
        var address = typeof(T).GetCustomAttribute<AddressablePathAttribute>()?.Path ?? throw new ArgumentNullException(typeof(T).FullName);
        return Assets.Require<T>(address);
    }
}

/// <summary>Names the address at which a data table's asset is found.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddressablePathAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
