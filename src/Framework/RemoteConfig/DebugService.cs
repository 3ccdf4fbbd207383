using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>Serves the defaults alone, while the module's debug switch is on.</summary>
internal sealed class DebugService(RemoteConfigSetting? moduleSetting) : RemoteConfigService(RemoteSource.Debug)
{
    private Dictionary<string, string> _texts = [];

    public override ServiceSetting ServiceSetting { get; } = new() { Enable = moduleSetting?.Debug ?? false };
    public override ILogger Logger { get; } = new LoggerBase(RemoteConfigLogger.Instance, "DEBUG", new());

    public override IConfigValue OnGetConfigValue(string key) =>
        _texts.TryGetValue(key, out var text) ? new ConfigValue(text, ValueSource.Local) : ConfigValue.Empty;

    protected override Task<FetchResult> Fetch(RemoteConfigSetting setting)
    {
        _texts = setting.DefaultTexts();
        LogValues(_texts.Keys);
        SetStatus(ServiceStatus.Initialized);
        return Task.FromResult(FetchResult.Success);
    }
}
