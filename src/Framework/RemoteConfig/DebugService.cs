using Vantrel.Framework.Kernel;
using Vantrel.Framework.Reporting;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>Serves the defaults alone, while the module's debug switch is on.</summary>
internal sealed class DebugService(RemoteConfigSetting? moduleSetting, ILogger moduleLogger) : RemoteConfigService(RemoteSource.Debug)
{
    private Dictionary<string, string> _texts = [];

    public override ServiceSetting ServiceSetting { get; } = new() { Enable = moduleSetting?.Debug ?? false };
    public override ILogger Logger { get; } = new ServiceLogger(moduleLogger, "DEBUG", new());

    public override ConfigValue GetValue(string key) => _texts.TryGetValue(key, out var text) ? new(text, ValueSource.Local) : ConfigValue.Empty;

    protected override Task<FetchResult> Fetch(RemoteConfigSetting setting)
    {
        _texts = setting.DefaultTexts();
        LogValues(_texts.Keys);
        SetStatus(ServiceStatus.Initialized);
        return Task.FromResult(FetchResult.Success);
    }
}
