/*
 * Carries one ad request from Start to a single result. Start raises the request event, arms a
 * token that joins the caller's cancellation with a time-out, and calls the subclass's
 * RequestImpl. The subclass answers through OnSuccess or OnFailed, and expiry uses the same two
 * methods. Dispatch lets the first of these results through, then raises the completed event.
 * Bidding results are passed on beside this path and do not end the request.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Requests;

/// <summary>What all single requests share: the time-out, the one result and the fill record.</summary>
public abstract class BaseRequest : IRequest, IProxyClient
{
    private const int TimeoutMilliseconds = 30_000;
    private const int ApplovinTimeoutMilliseconds = 600_000;
    private const string ApsUnitKey = "aps_unit_id";
    private const string FloorPriceKey = "jC7Fp";

    /// <summary>
    /// Null for a request without a network client, such as EmptyRequest, hence the
    /// null-conditional calls.
    /// </summary>
    private readonly IAdClient? _client;
    private readonly CancelToken? _outerToken;
    private RequestToken? _mergedToken;
    private IGroupRequest? _groupRequest;
    /// <summary>
    /// Set before the result is announced, whereas IsFinished turns true only after the completed
    /// handlers have run.
    /// </summary>
    private bool _resultDispatched;

    protected BaseRequest(IAdClient? client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    {
        _client = client;
        ReqParam = req;
        AdParam = adp;
        _outerToken = tokenSource;
        if (adp.Platform != Platform.Applovin)
            return;
        // The mapping is matched on the source's SdkUnitId, but the parameter is set on UnitId,
        // the unit that is really asked.
        foreach (var mapping in req.AdsGlobalConfig.ApsUnitId.Where(mapping => mapping.PlacementId == adp.SdkUnitId))
            client?.SetExtraParameter(UnitId, ApsUnitKey, mapping.ApsUnitId);
    }

    public event Action? OnAdRequestEvent;
    public event Action<IMediationAd>? OnAdBiddingSuccessEvent;
    public event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
    public event Action<IMediationAd>? OnAdLoadedEvent;
    public event Action<IAdErrorClient>? OnAdFailToLoadEvent;
    public event Action? OnCompletedEvent;

    public RequestParameter ReqParam { get; }
    public AdParameter AdParam { get; }
    public bool IsFinished { get; private set; }

    protected string UnitId => AdParam.ReqSdkUnitId;

    public void AttachGroupRequest(IGroupRequest group) => _groupRequest = group;

    public IGroupRequest? GetGroupRequest() => _groupRequest;

    public IAdClientBridge? GetProxyClient() => _client?.GetProxyClient();

    public void Start()
    {
        MainThread.Check();
        // The token also marks the request as started. It is disposed at the end but not cleared,
        // so a finished request cannot be started again.
        if (_mergedToken is not null)
            throw new InvalidOperationException("Request had already started!");
        Trace("onAdRequest");
        OnAdRequestEvent?.Invoke();
        var token = _mergedToken = new RequestToken(_outerToken);
        // Expire reports the result if the caller's token was cancelled beforehand; the check
        // below then keeps the network from being asked.
        token.Register(() => Expire(token));
        if (token.IsCancellationRequested)
            return;
        PassFloorPrice();
        // Armed before RequestImpl, which may finish at once, as EmptyRequest does, and so lead to
        // the token's disposal. Applovin gets 10 minutes, other platforms 30 seconds.
        token.CancelAfter(AdParam.Platform == Platform.Applovin ? ApplovinTimeoutMilliseconds : TimeoutMilliseconds);
        RequestImpl();
    }

    // The floor price is passed on only while an ad is cached. With an empty cache, any ad is better than none.
    private void PassFloorPrice()
    {
        if (ReqParam.Controller.Concurrent.IsCsV10Plus() && AdParam.Platform == Platform.Applovin && ReqParam.Style != ADStyle.Banner
            && AdCacheHolder.GetInstance(ReqParam.Style).CachedCount() > 0 && ReqParam.FloorPrice > 0)
            _client?.SetExtraParameter(UnitId, FloorPriceKey, $"{ReqParam.FloorPrice}");
    }

    /// <summary>
    /// Must lead to OnSuccess or OnFailed; otherwise the request stays open until it expires.
    /// </summary>
    protected abstract void RequestImpl();

    private void Expire(RequestToken token)
    {
        // IsFinished would come too late here: a serial group is stopped by its own ad, from inside this request's loaded event.
        if (_resultDispatched)
            return;
        // Applies to a time-out and a cancellation alike: an ad from TryGenerateAd turns either
        // into a success. The base version gives none, so expiry fails unless a subclass overrides
        // it.
        if (TryGenerateAd() is { } ad)
            OnSuccess(ad);
        else
            OnFailed(new SimpleErrorClient(token.IsTimeout ? MediationError.ByTimeout : MediationError.ByCancelRequested));
    }

    /// <summary>An ad that the client already holds, with which an expired request can still succeed.</summary>
    protected virtual IMediationAd? TryGenerateAd() => null;

    /// <summary>
    /// Leaves _resultDispatched alone, so a request that won its bid can still load, fail or time
    /// out.
    /// </summary>
    protected void OnBiddingSuccess(IMediationAd ad) => MainThread.Run(() =>
    {
        Trace("OnAdBiddingSuccess", ad.GetValue());
        OnAdBiddingSuccessEvent?.Invoke(ad);
    });

    protected void OnBiddingFailure(IAdErrorClient error) => MainThread.Run(() =>
    {
        Trace("OnAdBiddingFailure", error: error);
        OnAdBiddingFailureEvent?.Invoke(error);
    });

    protected void OnSuccess(IMediationAd ad) => Dispatch(() =>
    {
        Trace("onAdLoaded", ad.GetValue());
        OnAdLoadedEvent?.Invoke(ad);
        // Written after the loaded handlers, so they run before this fill is on record.
        DataLayer.SaveAdFillRecord(AdFillRecord.Of(ad));
    });

    protected virtual void OnFailed(IAdErrorClient error) => Dispatch(() =>
    {
        Trace("onAdFailedToLoad", error: error);
        OnAdFailToLoadEvent?.Invoke(error);
    });

    /// <summary>
    /// The check and the flag both sit inside the main-thread action, so results arriving from
    /// several threads are settled there one at a time, without a lock. Later results are dropped
    /// silently.
    /// </summary>
    private void Dispatch(Action report) => MainThread.Run(() =>
    {
        if (_resultDispatched)
            return;
        _resultDispatched = true;
        // Runs before the token is disposed and the completed event is raised, so listeners hear
        // the result before the completion.
        report();
        _mergedToken?.Dispose();
        OnCompletedEvent?.Invoke();
        // Drops the subscribers, so a finished request no longer keeps them alive.
        OnCompletedEvent = null;
        IsFinished = true;
    });

    private void Trace(string behavior, double value = 0, IAdErrorClient? error = null) =>
        L.Do(L.In, behavior, ReqParam, AdParam, value, null, error);
}
