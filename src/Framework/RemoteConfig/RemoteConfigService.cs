using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>One source of configured values. Its fetch always gets a result, however its start goes.</summary>
internal abstract class RemoteConfigService(RemoteSource source) : ServiceBase<RemoteConfigModule>
{
    public Completion<FetchResult> Fetched { get; } = new();

    public abstract ConfigValue GetValue(string key);

    protected abstract Task<FetchResult> Fetch(RemoteConfigSetting setting);

    protected sealed override void Init(RemoteConfigModule module)
    {
        module.Register(source, this);
        Start(module.ModuleSetting!).Detach();
    }

    private async Task Start(RemoteConfigSetting setting)
    {
        try
        {
            Fetched.TrySet(await Fetch(setting));
        }
        finally
        {
            Fetched.TrySet(FetchResult.Failure);
        }
    }

    protected void LogValues(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Logger.Debug($"[{GetValue(key).Source}]{key}:{GetValue(key)}");
    }
}
