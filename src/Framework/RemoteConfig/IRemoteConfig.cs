using Vantrel.Framework.Kernel;
using Vantrel.Framework.Kernel.Markers;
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
