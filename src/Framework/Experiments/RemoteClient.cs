using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Framework.Experiments;

/// <summary>The experiments' view of remote configuration.</summary>
internal sealed class RemoteClient(bool debugMode)
{
    private readonly IRemoteConfig? _remote = D.Resolve<IRemoteConfig>();
    private readonly RemoteSource _source = debugMode ? RemoteSource.Debug : RemoteSource.Firebase;

    public bool IsReady => _remote?.CurrentStatus.Value == ModuleStatus.Initialized;

    public string GetRemoteValue(string key) => _remote!.GetValue(key, _source).StringValue;

    /// <summary>
    /// Waits for the fetch, but no longer than the time-out; a negative one never runs out. A fetch that succeeds runs
    /// <paramref name="onSuccess"/> whenever it comes, and if it is in time, before this wait ends.
    /// </summary>
    public async Task WaitRemoteFetchTask(long maxTimeoutInMs, Action<IRemoteConfig> onSuccess)
    {
        var fetch = Fetch(onSuccess);
        if (maxTimeoutInMs < 0)
        {
            await fetch;
            return;
        }
        using var timeout = new CancellationTokenSource();
        await Task.WhenAny(fetch, Wait.RealSeconds(maxTimeoutInMs / 1000.0, timeout.Token));
        timeout.Cancel();
    }

    private async Task Fetch(Action<IRemoteConfig> onSuccess)
    {
        try
        {
            if (_remote is not null && await _remote.GetFetchResultAsync(_source) == FetchResult.Success)
                onSuccess(_remote);
        }
        catch (Exception error)
        {
            ExperimentLog.Error(error.Message);
        }
    }
}
