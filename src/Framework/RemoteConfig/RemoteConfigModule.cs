using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>Serves remote values through one service for each source. It is ready before any of them has fetched.</summary>
[Module]
public sealed class RemoteConfigModule : ModuleBase, IRemoteConfigModule, IRemoteConfig
{
    private readonly Dictionary<RemoteSource, IRemoteConfigService> _sources = [];

    public override RemoteConfigSetting? ModuleSetting { get; } = SerializeSetting.LoadSetting<RemoteConfigSetting>();
    public override ILogger Logger => RemoteConfigLogger.Instance;

    protected override void Init()
    {
        IService<IRemoteConfigModule>[] services = [new DebugService(ModuleSetting), new FirebaseService(ModuleSetting)];
        foreach (var service in services)
            service.Init(this);
        SetStatus(ModuleStatus.Initialized);
    }

    void IRemoteConfigModule.Register(RemoteSource remoteSource, IRemoteConfigService service)
    {
        Logger.Info($"Register {remoteSource}");
        _sources.TryAdd(remoteSource, service);
    }

    public Task<FetchResult> GetFetchResultAsync(RemoteSource remoteSource) =>
        ServiceOf(remoteSource)?.OnGetFetchResultAsync() ?? Task.FromResult(FetchResult.Failure);

    public IConfigValue GetValue(string key, RemoteSource remoteSource) =>
        ServiceOf(remoteSource)?.OnGetConfigValue(key) ?? ConfigValue.Empty;

    private IRemoteConfigService? ServiceOf(RemoteSource remoteSource)
    {
        if (InitSucceed)
            return _sources.GetValueOrDefault(remoteSource)
                ?? throw new InvalidOperationException($"[{nameof(RemoteSource)}]{remoteSource} 没有启用");
        Log.Error("IRemoteConfigModule 尚未初始化成功");
        return null;
    }
}

/// <summary>The logger of remote configuration, through which those of its sources write too.</summary>
internal sealed class RemoteConfigLogger() : ModuleLogger("D_REMOTE_CONFIG", LevelOf<RemoteConfigSetting>())
{
    private static readonly HostLocal<ILogger> _instance = new(() => new RemoteConfigLogger());

    public static ILogger Instance => _instance.Value;
}
