using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

public enum RemoteSource { Debug, Firebase }

public enum FetchResult { Success, Failure }

/// <summary>Values that can be changed without a new version of the game. Await a source's fetch, then read by key.</summary>
[API]
public interface IRemoteConfig : IStatus<ModuleStatus>
{
    /// <summary>A source is fetched once in a run.</summary>
    Task<FetchResult> GetFetchResultAsync(RemoteSource remoteSource = RemoteSource.Firebase);

    IConfigValue GetValue(string key, RemoteSource remoteSource = RemoteSource.Firebase);
}

/// <summary>The module, as its sources see it.</summary>
internal interface IRemoteConfigModule : IModule
{
    /// <summary>If the source already has a service, that one stays and the new one is ignored.</summary>
    void Register(RemoteSource remoteSource, IRemoteConfigService service);
}

/// <summary>One source of configured values.</summary>
internal interface IRemoteConfigService
{
    Task<FetchResult> OnGetFetchResultAsync();

    IConfigValue OnGetConfigValue(string key);
}
