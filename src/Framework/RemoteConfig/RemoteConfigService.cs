/*
 * Registers one source of values with the module and runs its fetch in the background. Init passes
 * the module's setting to Start, which awaits the subclass's Fetch and puts the outcome into a
 * completion that OnGetFetchResultAsync waits on.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>One source of configured values. Its fetch always gets a result, however its start goes.</summary>
internal abstract class RemoteConfigService(RemoteSource source) : ServiceBase<IRemoteConfigModule>, IRemoteConfigService
{
    private readonly Completion<FetchResult> _fetched = new();

    public Task<FetchResult> OnGetFetchResultAsync() => _fetched.Wait();

    public abstract IConfigValue OnGetConfigValue(string key);

    protected abstract Task<FetchResult> Fetch(RemoteConfigSetting setting);

    protected sealed override void Init(IRemoteConfigModule module)
    {
        module.Register(source, this);
        Start((RemoteConfigSetting)module.ModuleSetting!).Detach();
    }

    private async Task Start(RemoteConfigSetting setting)
    {
        try
        {
            _fetched.TrySet(await Fetch(setting));
        }
        finally
        {
            // After a normal fetch the result is already set and this changes nothing. When Fetch
            // throws, it releases the waiters with a failure.
            _fetched.TrySet(FetchResult.Failure);
        }
    }

    protected void LogValues(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            Logger.Debug($"[{OnGetConfigValue(key).Source}]{key}:{OnGetConfigValue(key)}");
    }
}
