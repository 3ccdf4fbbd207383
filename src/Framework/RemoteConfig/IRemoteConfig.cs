using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

public enum RemoteSource { Debug, Firebase }

public enum FetchResult { Success, Failure }

/// <summary>Values that can be changed without a new version of the game. Await a source's fetch, then read by key.</summary>
[API]
public interface IRemoteConfig
{
    ReadOnlyValue<ModuleStatus> CurrentStatus { get; }

    /// <summary>A source is fetched once in a run.</summary>
    Task<FetchResult> GetFetchResultAsync(RemoteSource remoteSource = RemoteSource.Firebase);

    ConfigValue GetValue(string key, RemoteSource remoteSource = RemoteSource.Firebase);
}
