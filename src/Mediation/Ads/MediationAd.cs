using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Ads;

/// <summary>What all ad objects share. An ad wraps the client that loaded it and passes on what its unit reports.</summary>
public abstract class MediationAd(IRequest request, IAdClient client, double value) : IMediationAd, IMediationAdCallback
{
    private const long LifetimeMilliseconds = 1_800_000;

    private bool _callShowEventDispatched;

    public event Action? OnCallShowMethodEvent;
    public event Action<RequestFacebookCreativeReason>? OnBiddingCreativeRequestEvent;
    public event Action<DispatchSource, DispatchSource>? OnDispatchSourceChanged;
    public event Action<AdValue, ExtraParams?>? OnAdPaidEvent;
    public event Action? OnAdImpressionEvent;
    public event Action? OnAdClickedEvent;

    public IRequest Request => request;
    public RequestParameter ReqParam => request.ReqParam;
    public AdParameter AdParam => request.AdParam;
    public ExtraData ExtraData { get; } = new();
    public double Value => value;
    public long CreatedTime { get; } = GameTime.GetTimestamps();
    public long CallShowTime { get; private set; }
    public string? ImpressionScene { get; private set; }

    public DispatchSource DispatchSource
    {
        get => StoredDispatchSource;
        set
        {
            var old = StoredDispatchSource;
            StoredDispatchSource = value;
            if (value == DispatchSource.Result && old != value)
                OnDispatchSourceChanged?.Invoke(old, value);
        }
    }

    protected virtual DispatchSource StoredDispatchSource { get; set; }
    protected IAdClient Client => client;
    protected string UnitId => AdParam.ReqSdkUnitId;

    private bool IsBid => AdParam.Platform == Platform.Facebook;

    public bool IsReady() => client.IsReady(UnitId);

    public bool Invalidate() => GameTime.GetTimestamps() - CreatedTime >= LifetimeMilliseconds;

    public void Show(string scene)
    {
        ImpressionScene = scene;
        if (!_callShowEventDispatched)
        {
            (_callShowEventDispatched, CallShowTime) = (true, GameTime.GetTimestamps());
            OnFirstShow();
            OnCallShowMethodEvent?.Invoke();
        }

        BeforeShow(scene);
        client.Show(UnitId);
    }

    protected virtual void OnFirstShow() { }

    protected abstract void BeforeShow(string scene);

    public abstract void Hide();

    public void NotifyWin()
    {
        if (IsBid)
            client.NotifyWin(UnitId);
    }

    public bool IsInterceptAdCreativeRequest() => IsBid && client.IsInterceptAdCreativeRequest(UnitId);

    public void NotifyLoadAdCreative(RequestFacebookCreativeReason reason)
    {
        if (!IsBid)
            return;
        OnBiddingCreativeRequestEvent?.Invoke(reason);
        client.NotifyLoadAdCreative(UnitId);
    }

    public void NotifyNotLoadAdCreative()
    {
        if (IsBid)
            client.NotifyNotLoadAdCreative(UnitId);
    }

    void IMediationAdCallback.OnAdPaid(AdValue adValue, ExtraParams? extraParams) => OnAdPaidEvent?.Invoke(adValue, extraParams);

    void IMediationAdCallback.OnAdImpression() => OnAdImpressionEvent?.Invoke();

    void IMediationAdCallback.OnAdClicked() => OnAdClickedEvent?.Invoke();

    public abstract void Dispose();

    public override string ToString() => $"Client: {client}, AdParam: {AdParam}, _value: {Value}";
}
