using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>
/// The mediation's handle on one ad client of a network. A client is either made for one request or shared for the whole run, and
/// serves either full-screen ads or banners, which makes the four kinds below.
/// </summary>
public interface IAdClient : IAccessProtocol, IBiddingAdApi, IProxyClient
{
    bool IsDestroyed { get; }

    /// <summary>The first call settles the client's format, network and bridge; later ones do nothing.</summary>
    void OnInit(ImmutableConf immutableConf);

    /// <summary>Tells the client the source of one more request.</summary>
    void OnInstantUpdate(AdParameter adParam);
}

/// <summary>The format and network that an ad client keeps for life.</summary>
public readonly record struct ImmutableConf(ADStyle AdStyle, Platform Platform);

/// <summary>A client that was made for one request.</summary>
public interface ITimesClient : IAdClient, IAdBiddingEvent, IAdLoadEvent;

public interface IFullScreenClient : ITimesClient, IWatchable<IFullScreenCallback>;

public interface IBannerClient : ITimesClient, IWatchable<IBannerCallback>;

public interface IAdBiddingEvent
{
    event Action<IPluginAd>? OnAdBiddingSuccessEvent;

    event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
}

public interface IAdLoadEvent
{
    event Action<IPluginAd>? OnAdLoadedEvent;

    event Action<IAdErrorClient>? OnAdFailedToLoadEvent;
}

/// <summary>A shared client, which serves every request of its network and format. Each unit holds one ad at a time.</summary>
public interface ISingleClient : IAdClient
{
    void SetLoadCallback(string unitId, ILoadCallback callback);
    void StopLoad(string unitId, ILoadCallback callback);
}

public interface ISingleFullScreenClient : ISingleClient, IWatchable<IFullScreenCallback>
{
    /// <summary>The record of the ad that was reported last, whichever unit it belongs to.</summary>
    IPluginAd? GetPluginAd();
}

public interface ISingleBannerClient : ISingleClient, IWatchable<IBannerCallback>;

/// <summary>Tells watchers what a unit's shown ad does.</summary>
public interface IWatchable<in TCallback>
{
    void StartWatch(string unitId, TCallback callback);
    void StopWatch(string unitId, TCallback callback);
}

/// <summary>What can be done with the units of an ad client. The clients offer it, and pass it on to their bridges.</summary>
public interface IAccessProtocol : IAdNotifier
{
    void LoadAd(string unitId, ADSize adSize, ADPosition position);
    void LoadAd(string unitId);
    void SetExtraParameter(string unitId, string key, string? value);
    bool IsReady(string unitId);
    void Show(string unitId);
    void Hide(string unitId);
    void Destroy(string unitId);
}

/// <summary>Tells a network that its unit has won a load. Losses are never told.</summary>
public interface IAdNotifier
{
    void NotifyWin(string unitId);
}

/// <summary>Stops a load after its bid, so that the creative is fetched only when the bid is worth it.</summary>
public interface IBiddingAdApi
{
    void SetInterceptAdCreativeRequest(string unitId, bool isIntercept);
    bool IsInterceptAdCreativeRequest(string unitId);
    void NotifyLoadAdCreative(string unitId);
    void NotifyNotLoadAdCreative(string unitId);
}

/// <summary>What stands behind an ad client: the plug-in, or simulated ads.</summary>
public interface IAdClientBridge : IAccessProtocol, IBiddingAdApi
{
    bool AdClientCreated { get; }
}

/// <summary>Gives direct access to the bridge.</summary>
public interface IProxyClient
{
    IAdClientBridge? GetProxyClient();
}
