/*
 * Keeps the state and relays the events that banners and full-screen ads share. Show notes the
 * scene, raises the first-show event once and hands over to the subclass's ShowImpl. Client
 * reports come in through the explicitly implemented IMediationAdCallback methods and leave as
 * public events. The bid methods act for Facebook ads only. A subclass supplies Hide and Dispose,
 * and overrides StoredDispatchSource where several objects share one winner mark.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Ads;

/// <summary>What all ad objects share. An ad wraps the client that loaded it and passes on what its unit reports.</summary>
public abstract class MediationAd(IRequest request, IAdClient client, double value) : IMediationAd, IMediationAdCallback
{
    /// <summary>
    /// Thirty minutes: 30 * 60 * 1,000 = 1,800,000.
    /// </summary>
    private const long LifetimeMilliseconds = 1_800_000;

    private readonly long _createdTime = GameTime.GetTimestamps();
    private long _callShowTime;
    private bool _callShowEventDispatched;
    private string? _sceneForShown;

    public event Action? OnCallShowMethodEvent;
    public event Action<RequestFacebookCreativeReason>? OnBiddingCreativeRequestEvent;
    public event Action<DispatchSource, DispatchSource>? OnDispatchSourceChanged;
    public event Action<AdValue, ExtraParams?>? OnAdPaidEvent;
    public event Action? OnAdImpressionEvent;
    public event Action? OnAdClickedEvent;
    public RequestParameter ReqParam => request.ReqParam;
    public AdParameter AdParam => request.AdParam;
    public ExtraData ExtraData { get; } = new();
    /// <summary>The plug-in's record; banners have none.</summary>
    public IPluginAd? PluginAd { get; private set; }

    public DispatchSource DispatchSource
    {
        get => StoredDispatchSource;
        set
        {
            // Read before the write, since afterwards the old value is gone and the change could
            // not be detected.
            var old = StoredDispatchSource;
            StoredDispatchSource = value;
            // Going from Unknown to Result raises the event. Result to Result does not, and
            // neither does a write of Unknown.
            if (value == DispatchSource.Result && old != value)
                OnDispatchSourceChanged?.Invoke(old, value);
        }
    }

    protected virtual DispatchSource StoredDispatchSource { get; set; }
    protected IAdClient Client => client;
    protected string UnitId => AdParam.ReqSdkUnitId;

    private bool IsBid => AdParam.Platform == Platform.Facebook;

    public IRequest GetRequest() => request;

    public double GetValue() => value;

    public long GetCreatedTime() => _createdTime;

    /// <summary>
    /// Stays 0 until the first show, and later shows do not move it.
    /// </summary>
    public long GetCallShowTime() => _callShowTime;

    public string? GetImpressionScene() => _sceneForShown;

    protected void AttachPluginAd(IPluginAd pluginAd)
    {
        PluginAd = pluginAd;
        // ExtraData is filled only from an AppLovin revenue record; for other ads its network
        // fields are left untouched here.
        if (AdParam.Platform != Platform.Applovin || pluginAd is not RevenuePluginAd report)
            return;
        ExtraData.NetworkId = report.NetworkId;
        ExtraData.NetworkName = report.NetworkName;
        ExtraData.NetworkPlacement = report.NetworkPlacement;
    }

    public bool IsReady() => client.IsReady(UnitId);

    /// <summary>
    /// Age counts from the creation of this object, and the limit is inclusive: an ad created at
    /// 1,000 is too old from 1,801,000 on.
    /// </summary>
    public bool Invalidate() => GameTime.GetTimestamps() - _createdTime >= LifetimeMilliseconds;

    public void Show(string scene)
    {
        _sceneForShown = scene;
        if (!_callShowEventDispatched)
        {
            // Set before the hook and the handlers run, so a handler that calls Show again cannot
            // raise the event twice.
            _callShowEventDispatched = true;
            _callShowTime = GameTime.GetTimestamps();
            OnFirstShow();
            OnCallShowMethodEvent?.Invoke();
        }

        ShowImpl(scene);
    }

    /// <summary>
    /// Runs before the handlers of OnCallShowMethodEvent, with the scene and the show time already
    /// set.
    /// </summary>
    protected virtual void OnFirstShow() { }

    protected abstract void ShowImpl(string scene);

    public abstract void Hide();

    public void NotifyWin(string unitId)
    {
        if (IsBid)
            client.NotifyWin(unitId);
    }

    public bool IsInterceptAdCreativeRequest() => IsBid && client.IsInterceptAdCreativeRequest(UnitId);

    public void NotifyLoadAdCreative(RequestFacebookCreativeReason reason)
    {
        if (!IsBid)
            return;
        // Handlers learn the reason here, because the client is told only to fetch, not why.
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

    public override string ToString() => $"Client: {client}, AdParam: {AdParam}, _value: {value}";
}
