using Vantrel.Game.Debugging.Pages;
using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging;

/// <summary>The classes among which the main debug window looks for its tabs.</summary>
public static class PanelRegistry
{
    private static readonly HostLocal<List<Type>> _types =
        new(() => [typeof(ConsolePanel), typeof(EnvironmentPanel), typeof(ExperimentPanel), typeof(AdsPanel)]);

    public static List<Type> Types => _types.Value;

    /// <summary>Makes the marked panels on a pool thread, highest priority first.</summary>
    public static Task<IDebugPanel[]> Scan()
    {
        Type[] types = [.. Types];
        return Workers.Run(() => types
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IDebugPanel)))
            .Where(type => type.IsDefined(typeof(DebugInjectorAttribute), inherit: false))
            .Select(Activator.CreateInstance)
            .OfType<IDebugPanel>()
            .OrderByDescending(panel => panel.Priority)
            .ToArray());
    }
}
