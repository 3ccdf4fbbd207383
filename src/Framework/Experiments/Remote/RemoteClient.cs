using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Framework.Experiments.Remote;

/// <summary>The experiments' view of remote configuration.</summary>
internal sealed class RemoteClient
{
    private readonly IRemoteConfig? _remote = D.Resolve<IRemoteConfig>();
    private Action? _remoteFetchedEvent;

    public enum RemoteDataState { Idle, Fetching, Success, Failed }

    /// <summary>A handler that is added after the fetch has succeeded runs at once.</summary>
    public event Action OnRemoteFetchSuccessEvent
    {
        add
        {
            if (State == RemoteDataState.Success)
                value();
            else if (State != RemoteDataState.Failed)
                _remoteFetchedEvent += value;
        }
        remove => _remoteFetchedEvent -= value;
    }

    public RemoteDataState State { get; private set; }

    public bool IsReady => _remote?.CurrentStatus.Value == ModuleStatus.Initialized;

    private static RemoteSource Source => ExperimentClient.DebugMode ? RemoteSource.Debug : RemoteSource.Firebase;

    public string GetRemoteValue(string key) => _remote!.GetValue(key, Source).StringValue;

    /// <summary>
    /// Waits for the fetch, but no longer than the time-out; a negative one never runs out. The fetch goes on afterwards.
    /// </summary>
    public async Task<FetchResult> WaitRemoteFetchTask(long maxTimeoutInMs)
    {
        State = RemoteDataState.Fetching;
        var fetch = WaitFetchRemoteData();
        if (maxTimeoutInMs <= 0)
            return maxTimeoutInMs == 0 ? FetchResult.Failure : await fetch;
        using var timeout = new CancellationTokenSource();
        await Task.WhenAny(fetch, Wait.RealSeconds(maxTimeoutInMs / 1000.0, timeout.Token));
        timeout.Cancel();
        return fetch.IsCompleted ? await fetch : FetchResult.Failure;
    }

    private async Task<FetchResult> WaitFetchRemoteData()
    {
        try
        {
            var result = _remote is null ? FetchResult.Failure : await _remote.GetFetchResultAsync(Source);
            // The state is set before the waiting start-up goes on, so that a distribution which came in time applies in this run.
            State = result == FetchResult.Success ? RemoteDataState.Success : RemoteDataState.Failed;
            if (State == RemoteDataState.Success)
                _remoteFetchedEvent?.Invoke();
            _remoteFetchedEvent = null;
            return result;
        }
        catch (Exception error)
        {
            ExperimentLog.Error(error.Message);
            return FetchResult.Failure;
        }
    }
}
