using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>One source of configured values.</summary>
internal interface IRemoteConfigService
{
    Task<FetchResult> OnGetFetchResultAsync();

    IConfigValue OnGetConfigValue(string key);
}
