using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The logger of remote configuration, through which those of its sources write too.</summary>
internal sealed class RemoteConfigLogger() : ModuleLogger("D_REMOTE_CONFIG", LevelOf<RemoteConfigSetting>())
{
    private static readonly HostLocal<ILogger> _instance = new(() => new RemoteConfigLogger());

    public static ILogger Instance => _instance.Value;
}
