/*
 * Builds the framework from a registry and answers lookups by type. The first Resolve, or an
 * explicit AutoRegister, runs one pass: settings, then modules, then extensions, then launchers.
 * Each stage can resolve what earlier stages registered. Settings and extensions are keyed by
 * their own class, modules by their interfaces marked with APIAttribute.
 */
using System.Reflection;

namespace Vantrel.Framework.Kernel;

/// <summary>Maps a type to its one instance. It fills itself once, at the latest when it is first asked.</summary>
public sealed class DContainer(FrameworkRegistry registry)
{
    private Dictionary<Type, object> InstanceDictionary { get; } = [];

    public bool IsInitialized { get; private set; }

    public object? Resolve(Type type)
    {
        // During the pass this returns at once, so a lookup made then sees only what has been
        // registered so far.
        AutoRegister();
        if (!InstanceDictionary.TryGetValue(type, out var instance))
            D.Log("没有找到" + type.FullName, LogLevel.Warn);
        return instance;
    }

    public void AutoRegister()
    {
        if (IsInitialized)
            return;
        // The flag is set first, because constructors call Resolve during this pass and must not start it again.
        IsInitialized = true;
        Array.ForEach(registry.Settings, RegisterSetting);
        // Every module is constructed before the first is registered, so a constructor can resolve
        // settings but not another module.
        var modules = Array.ConvertAll(registry.Modules, create => create());
        Array.ForEach(modules, RegisterModule);
        // Init waits until registration is over, which lets a module resolve one that stands later
        // in the list. The cast is needed because Init is implemented explicitly.
        foreach (IModule module in modules)
            module.Init();
        foreach (var create in registry.Extensions)
            RegisterExtension(create());
        Array.ForEach(registry.Launchers, Launch);
    }

    private void RegisterSetting(Type type)
    {
        D.Log($"RegisterSetting : {type.FullName}", LogLevel.Debug);
        if (SerializeSetting.LoadSetting(type) is { } setting)
            InstanceDictionary[type] = setting;
        else
            D.Log($"RegisterSetting : Not Found : {type.FullName}", LogLevel.Warn);
    }

    private void RegisterModule(ModuleBase module)
    {
        D.Log($"RegisterModule : {module}", LogLevel.Debug);
        // Only registration is skipped here; AutoRegister still calls Init on the module.
        if (module.ModuleSetting is null)
        {
            D.Log($"RegisterModule : Continue : {module} : ModuleSetting Not Found", LogLevel.Debug);
            return;
        }
        // A module that its settings disable is logged but still registered, because the game cannot do without any of them.
        if (!module.ModuleSetting.Enable)
            D.Log($"RegisterModule : Continue : {module} : Module Disabled", LogLevel.Debug);
        foreach (var api in module.GetType().GetInterfaces().Where(type => type.IsDefined(typeof(APIAttribute), inherit: false)))
        {
            D.Log($"RegisterAPI : {api.FullName}", LogLevel.Debug);
            // If two modules share an interface, the later one replaces the earlier.
            InstanceDictionary[api] = module;
        }
    }

    private void RegisterExtension(IExtension extension)
    {
        // The pattern also rejects null, so missing settings count as disabled.
        if (extension.ExtensionSetting is not { Enable: true }
            || !extension.GetType().IsDefined(typeof(ExtensionAttribute), inherit: false))
            return;
        D.Log($"RegisterExtension : {extension.GetType().FullName}", LogLevel.Debug);
        // Stored before Init, so that the extension can already be resolved while it starts.
        InstanceDictionary[extension.GetType()] = extension;
        extension.Init();
    }

    private static void Launch(Type type)
    {
        if (!IsLauncher(type))
            return;
        var functions = type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic);
        // Sorting by token fixes the order, which reflection does not promise. The delegate type
        // demands functions without parameters or result; others throw.
        foreach (var function in functions.Where(IsLauncher).OrderBy(function => function.MetadataToken))
            function.CreateDelegate<Action>()();

        static bool IsLauncher(MemberInfo member) => member.IsDefined(typeof(LauncherAttribute), inherit: false);
    }
}
