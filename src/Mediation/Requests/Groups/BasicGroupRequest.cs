using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>What all groups share. A kind of group only says, in <see cref="StartGroupRequest"/>, how it comes to its result.</summary>
public abstract class BasicGroupRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : IGroupRequest
{
    private readonly CancelToken _mergedToken = new(tokenSource);
    private bool _started;

    public event Action<IRequest>? OnSingleRequestEvent;
    public event Action<IMediationAd>? OnSingleBiddingSuccessEvent;
    public event Action<IRequest, IAdErrorClient>? OnSingleBiddingFailureEvent;
    public event Action<IMediationAd>? OnSingleLoadedEvent;
    public event Action<IRequest, IAdErrorClient>? OnSingleFailToLoadEvent;
    public event Action<GroupResult>? OnResultEvent;

    public int Count => Requests.Count;
    public bool IsFinished { get; private set; }
    public bool IsCanceled => _mergedToken.IsCancellationRequested;

    protected RequestParameter ReqParam => controllerLogic.ReqParam;

    protected IReadOnlyList<AdParameter> Requests { get; private set; } = requests;

    public IReadOnlyList<AdParameter> GetRequests() => Requests;

    protected void OverriderRequests(IReadOnlyList<AdParameter> sources) => Requests = sources;

    public void Start()
    {
        MainThread.Check();
        if (_started)
            throw new InvalidOperationException("Group request already Started!");
        _started = true;
        if (Count == 0)
            DispatchFailedResult(MediationError.ByEmptyGroup);
        else if (IsCanceled)
            DispatchFailedResult(MediationError.ByCancelRequested);
        else
            Run().Detach();
    }

    private async Task Run() => Dispatch(await StartGroupRequest());

    protected abstract Task<GroupResult> StartGroupRequest();

    private void DispatchFailedResult(MediationError error) => Dispatch(GroupResult.WithFailed(error));

    private void Dispatch(GroupResult result)
    {
        var handlers = OnResultEvent;
        OnResultEvent = null;
        handlers?.Invoke(result);
        _mergedToken.Dispose();
        IsFinished = true;
    }

    /// <summary>Makes every running request of the group expire.</summary>
    public void Stop()
    {
        MainThread.Check();
        _mergedToken.Cancel();
        _mergedToken.Dispose();
    }

    /// <summary>Runs one source to its end and gives its ad, if it loaded one.</summary>
    protected Task<IMediationAd?> Load(AdParameter source)
    {
        var request = ToRequest(source);
        var end = new Completion<IMediationAd?>();
        IMediationAd? loaded = null;
        request.OnAdLoadedEvent += ad => loaded = ad;
        request.OnCompletedEvent += () => end.TrySet(loaded);
        request.Start();
        return end.Wait();
    }

    /// <summary>
    /// Makes a source's request and passes its events on. These handlers are added first, so the logic hears of an ad, and cuts
    /// the serial groups short, before the group's own handlers run.
    /// </summary>
    protected IRequest ToRequest(AdParameter source)
    {
        var request = controllerLogic.ReqTransformer.ToRequest(source, _mergedToken);
        request.AttachGroupRequest(this);
        request.OnAdRequestEvent += () => OnSingleRequestEvent?.Invoke(request);
        request.OnAdBiddingSuccessEvent += ad => OnSingleBiddingSuccessEvent?.Invoke(ad);
        request.OnAdBiddingFailureEvent += error => OnSingleBiddingFailureEvent?.Invoke(request, error);
        request.OnAdLoadedEvent += ad => OnSingleLoadedEvent?.Invoke(ad);
        request.OnAdFailToLoadEvent += error => OnSingleFailToLoadEvent?.Invoke(request, error);
        return request;
    }
}
