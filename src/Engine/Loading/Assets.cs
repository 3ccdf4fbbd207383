using System.Collections.Concurrent;

namespace Vantrel.Engine.Loading;

/// <summary>Everything authored, found by address. An asset is made when it is first asked for, and then shared.</summary>
public static class Assets
{
    private static readonly HostLocal<Registry> _registry = new(() => new Registry());

    public static IEnumerable<string> Addresses => _registry.Value.Factories.Keys.Order(StringComparer.Ordinal);

    /// <summary>A later registration replaces an earlier one, which lets a test bring its own.</summary>
    public static void Register<T>(string address, Func<T> create, string? label = null) where T : class
    {
        _registry.Value.Factories[address] = create;
        _registry.Value.Loaded.TryRemove(address, out _);
        if (label is not null)
            _registry.Value.Labels.Add((label, address));
    }

    /// <summary>
    /// Instances are named by the last part of the address. An awaited instantiation first waits for <paramref name="prepare"/>.
    /// </summary>
    public static void RegisterTemplate(string address, Action<Node> build, Func<Task>? prepare = null) =>
        Register(address, () => new Template(NameOf(address), build, prepare));

    public static string NameOf(string address) => address[(address.LastIndexOf('/') + 1)..];

    public static bool Exists(string? address) => address is not null && _registry.Value.Factories.ContainsKey(address);

    public static string[] WithLabel(string label) =>
        [.. _registry.Value.Labels.Where(entry => entry.Label == label).Select(entry => entry.Address)];

    /// <summary>Null when nothing is registered there.</summary>
    public static T? Load<T>(string? address) where T : class
    {
        if (!Exists(address))
            return null;
        var asset = _registry.Value.Loaded.GetValueOrDefault(address!) ?? Make(address!);
        return asset as T ?? throw new InvalidCastException($"\"{address}\" is a {asset.GetType().Name}, not a {typeof(T).Name}.");
    }

    public static T Require<T>(string address) where T : class =>
        Load<T>(address) ?? throw new KeyNotFoundException($"No {typeof(T).Name} is registered as \"{address}\".");

    /// <summary>Answers in the next frame, in the order of asking.</summary>
    public static async Task<T?> LoadAsync<T>(string? address, CancellationToken token = default) where T : class
    {
        await MainThread.Switch();
        await Wait.NextFrame(token);
        return Load<T>(address);
    }

    public static string? Text(string name) => Load<string>(name);

    /// <summary>Throws when no template is registered there. Ask <see cref="Exists"/> first if that may be so.</summary>
    public static Node Instantiate(string address, Node? parent = null, bool active = true) =>
        Require<Template>(address).Instantiate(parent, active);

    /// <inheritdoc cref="Template.InstantiateAsync"/>
    public static async Task<Node?> InstantiateAsync(
        string address, Node? parent = null, bool active = true, CancellationToken token = default) =>
        await Require<Template>(address).InstantiateAsync(parent, active, token);

    public static void Release(Node? instance) => instance?.Destroy();

    /// <summary>Enables a settings asset that has no address of its own: one made inside another, or at run time.</summary>
    public static T Adopt<T>(T asset) where T : SettingsAsset
    {
        if (asset.IsEnabled)
            return asset;
        _registry.Value.Enabled.Add(asset);
        asset.Enable();
        return asset;
    }

    /// <summary>The next load makes the asset anew.</summary>
    public static void Unload(string address)
    {
        var registry = _registry.Value;
        if (registry.Loaded.TryRemove(address, out var asset) && asset is SettingsAsset settings && registry.Enabled.Remove(settings))
            settings.Disable();
    }

    internal static void UnloadAll()
    {
        foreach (var settings in Enumerable.Reverse(_registry.Value.Enabled).ToArray())
            settings.Disable();
        _registry.Value.Enabled.Clear();
    }

    private static object Make(string address)
    {
        var registry = _registry.Value;
        lock (registry)
        {
            if (registry.Loaded.TryGetValue(address, out var asset))
                return asset;
            asset = registry.Loaded[address] = RunFactory(registry, address);
            if (asset is SettingsAsset settings)
            {
                settings.Name = settings.Name.Length > 0 ? settings.Name : NameOf(address);
                Adopt(settings);
            }

            return asset;
        }
    }

    private static object RunFactory(Registry registry, string address)
    {
        if (registry.Making.Contains(address))
        {
            var chain = string.Join(" -> ", registry.Making.Reverse());
            throw new InvalidOperationException($"These assets need each other: {chain} -> {address}. Let one hold an AssetRef.");
        }
        registry.Making.Push(address);
        try
        {
            return registry.Factories[address]();
        }
        finally
        {
            registry.Making.Pop();
        }
    }

    private sealed class Registry
    {
        public readonly ConcurrentDictionary<string, Func<object>> Factories = [];
        public readonly ConcurrentDictionary<string, object> Loaded = [];
        public readonly List<(string Label, string Address)> Labels = [];
        public readonly List<SettingsAsset> Enabled = [];
        public readonly Stack<string> Making = [];
    }
}
