using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>What all groups share. A kind of group only says, in <see cref="StartGroupRequest"/>, how it comes to its result.</summary>
public abstract class BasicGroupRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource) : IGroupRequest
{
    private readonly CancelToken _mergedToken = new(tokenSource);
    private bool _started;

    public event Action<IRequest>? OnSingleRequestEvent;
    public event Action<IMediationAd>? OnSingleBiddingSuccessEvent;
    public event Action<IRequest, IAdErrorClient>? OnSingleBiddingFailureEvent;
    public event Action<IMediationAd>? OnSingleLoadedEvent;
    public event Action<IRequest, IAdErrorClient>? OnSingleFailToLoadEvent;
    public event Action<GroupResult>? OnResultEvent;

    public IReadOnlyList<AdParameter> Requests { get; protected init; } = requests;
    public bool IsFinished { get; private set; }
    public bool IsCanceled => _mergedToken.IsCancellationRequested;

    protected RequestParameter ReqParam => controllerLogic.ReqParam;

    public void Start()
    {
        MainThread.Check();
        if (_started)
            throw new InvalidOperationException("Group request already Started!");
        _started = true;
        Run().Detach();
    }

    private async Task Run()
    {
        var result = Requests.Count == 0 ? GroupResult.WithFailed(MediationError.ByEmptyGroup)
            : IsCanceled ? GroupResult.WithFailed(MediationError.ByCancelRequested)
            : await StartGroupRequest();
        OnResultEvent?.Invoke(result);
        OnResultEvent = null;
        _mergedToken.Dispose();
        IsFinished = true;
    }

    protected abstract Task<GroupResult> StartGroupRequest();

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

    /// <summary>These handlers come first, so the logic hears of an ad, and cuts the serial groups, before the group itself does.</summary>
    protected IRequest ToRequest(AdParameter source)
    {
        var request = controllerLogic.ReqTransformer.ToRequest(source, _mergedToken);
        request.GroupRequest = this;
        request.OnAdRequestEvent += () => OnSingleRequestEvent?.Invoke(request);
        request.OnAdBiddingSuccessEvent += ad => OnSingleBiddingSuccessEvent?.Invoke(ad);
        request.OnAdBiddingFailureEvent += error => OnSingleBiddingFailureEvent?.Invoke(request, error);
        request.OnAdLoadedEvent += ad => OnSingleLoadedEvent?.Invoke(ad);
        request.OnAdFailToLoadEvent += error => OnSingleFailToLoadEvent?.Invoke(request, error);
        return request;
    }
}
