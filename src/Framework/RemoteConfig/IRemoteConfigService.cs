using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>One source of configured values.</summary>
internal interface IRemoteConfigService
{
    Task<FetchResult> OnGetFetchResultAsync();

    IConfigValue OnGetConfigValue(string key);
}

/// <summary>The module, as its sources see it.</summary>
internal interface IRemoteConfigModule : IModule
{
    /// <summary>The first service of a source stays.</summary>
    void Register(RemoteSource remoteSource, IRemoteConfigService service);
}
