namespace Vantrel.Framework.Kernel;

/// <summary>The door to the framework: its modules by their public interfaces, and its settings by their classes.</summary>
public static class D
{
    private static readonly HostLocal<DContainer> _container = new(() => new DContainer(FrameworkRegistry.Default));

    public static DContainer DContainer => _container.Value;

    public static bool IsInnerDebug => Machine.Current.AppId.EndsWith("inner", StringComparison.Ordinal);

    /// <summary>Made anew each time, so that it follows its settings from the moment they can be loaded.</summary>
    public static ILogger Logger => new CoreLogger();

    /// <summary>Null, with a warning, when nothing is registered under the type.</summary>
    public static T? Resolve<T>() where T : class => DContainer.Resolve(typeof(T)) as T;

    public static T? ResolveSetting<T>() where T : SerializeSetting => Resolve<T>();

    public static void Log(object? message, LogLevel level) => Logger.Log(message, level);
}
