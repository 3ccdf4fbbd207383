using Vantrel.Framework.Kernel;
using Vantrel.Framework.Reporting;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>Serves remote values through one service for each source. It is ready before any of them has fetched.</summary>
public sealed class RemoteConfigModule : ModuleBase, IRemoteConfig
{
    private readonly Dictionary<RemoteSource, RemoteConfigService> _sources = [];

    public override RemoteConfigSetting? ModuleSetting { get; } = SerializeSetting.LoadSetting<RemoteConfigSetting>();
    public override ILogger Logger { get; } = ModuleLogger.For<RemoteConfigSetting>("D_REMOTE_CONFIG");

    protected override void Init()
    {
        IService<RemoteConfigModule>[] services = [new DebugService(ModuleSetting, Logger), new FirebaseConfigService(ModuleSetting, Logger)];
        foreach (var service in services)
            service.Init(this);
        SetStatus(ModuleStatus.Initialized);
    }

    internal void Register(RemoteSource remoteSource, RemoteConfigService service)
    {
        Logger.Info($"Register {remoteSource}");
        _sources.TryAdd(remoteSource, service);
    }

    public Task<FetchResult> GetFetchResultAsync(RemoteSource remoteSource) => ServiceOf(remoteSource)?.Fetched.Wait() ?? Task.FromResult(FetchResult.Failure);

    public ConfigValue GetValue(string key, RemoteSource remoteSource) => ServiceOf(remoteSource)?.GetValue(key) ?? ConfigValue.Empty;

    private RemoteConfigService? ServiceOf(RemoteSource remoteSource)
    {
        if (InitSucceed)
            return _sources.GetValueOrDefault(remoteSource) ?? throw new InvalidOperationException($"[{nameof(RemoteSource)}]{remoteSource} 没有启用");
        Log.Error("IRemoteConfigModule 尚未初始化成功");
        return null;
    }
}
