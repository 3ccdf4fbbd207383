using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>Waits for the next load result of a shared unit.</summary>
public interface ILoadCallback
{
    void OnLoadSuccess(IPluginAd pluginAd);
    void OnLoadFailed(IAdErrorClient error);
}

public interface IAdLoadEvent
{
    event Action<IPluginAd>? OnAdLoadedEvent;

    event Action<IAdErrorClient>? OnAdFailedToLoadEvent;
}

public interface IAdBiddingEvent
{
    event Action<IPluginAd>? OnAdBiddingSuccessEvent;

    event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
}

public interface IFullScreenCallback : IMediationAdCallback
{
    void OnAdFailedToShow(IAdErrorClient error);
    void OnAdClosed();
    void OnUserEarnedReward(Reward reward);
}

public interface IBannerCallback : IMediationAdCallback
{
    void OnAdDetailOpened();
    void OnAdDetailClosed();
}

/// <summary>Hears what a shown ad does.</summary>
public interface IMediationAdCallback
{
    void OnAdPaid(AdValue adValue, ExtraParams? extraParams);
    void OnAdImpression();
    void OnAdClicked();
}

/// <summary>
/// The reports about one client's ads, from any thread. A payload is a JSON text from the plug-in, or a ready record from
/// simulated ads.
/// </summary>
public interface IAdMappingCallback
{
    void OnAdBiddingSuccess(string unitId, object mediationAd);
    void OnAdBiddingFailure(string unitId, object errorClient);
    void OnAdLoaded(string unitId, object mediationAd);
    void OnAdFailedToLoad(string unitId, object errorClient);
    void OnAdFailedToShow(string unitId, object errorClient);
    void OnAdImpression(string unitId);
    void OnAdPaid(string unitId, long valueInMicros, string currencyCode, string? jsonExtraParams);
    void OnAdClicked(string unitId);
    void OnUserEarnedReward(string unitId);
    void OnAdClosed(string unitId);
    void OnBannerDetailOpened(string unitId);
    void OnBannerDetailClosed(string unitId);
}

/// <summary>Tells a network that its unit has won a load. Losses are never told.</summary>
public interface IAdNotifier
{
    void NotifyWin(string unitId);
}

/// <summary>Lists of callbacks by unit id. They are handed out as copies, so a callback may change its own list.</summary>
public sealed class UnitCallbacks<T>
{
    private readonly Dictionary<string, List<T>> _byUnit = [];

    public void Add(string unitId, T callback) => (_byUnit[unitId] = _byUnit.GetValueOrDefault(unitId) ?? []).Add(callback);

    public void Remove(string unitId, T callback) => _byUnit.GetValueOrDefault(unitId)?.Remove(callback);

    /// <summary>Whether the unit has a list, even one that has become empty.</summary>
    public bool Knows(string unitId) => _byUnit.ContainsKey(unitId);

    public List<T> Of(string unitId) => [.. _byUnit.GetValueOrDefault(unitId) ?? []];

    public List<T> Take(string unitId) => _byUnit.Remove(unitId, out var callbacks) ? callbacks : [];
}
