using System.Collections.Concurrent;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads;

/// <summary>The loaded ads of one full-screen format. Ads that won their load form tier L1, and all other ready ads tier L2.</summary>
public sealed class AdCacheHolder(ADStyle adStyle)
{
    private const int EnoughWinners = 2;
    private const int EnoughAds = 3;

    private static readonly HostLocal<ConcurrentDictionary<ADStyle, AdCacheHolder>> _instances = new(() => new());

    private readonly List<IFullScreenAd> _cachedAds = [];
    private bool _isRewardAndOnlyRequestApplovinMax;

    public static AdCacheHolder GetInstance(ADStyle adStyle) => _instances.Value.GetOrAdd(adStyle, style => new AdCacheHolder(style));

    public void Put(IFullScreenAd ad)
    {
        MainThread.Check();
        if (IsOfSharedUnit(ad)
            && _cachedAds.Exists(cached => IsOfSharedUnit(cached) && cached.AdParam.ReqSdkUnitId == ad.AdParam.ReqSdkUnitId))
        {
            return;
        }
        ad.DispatchSource = DispatchSource.Unknown;
        _cachedAds.Add(ad);
    }

    public IFullScreenAd? TryGetAd() => AdFinder.FindBestAd4Cache(ValidAds());

    /// <summary>Whether the cache is full enough to stop loading. A show needs only one ready ad.</summary>
    public bool IsReady() => _isRewardAndOnlyRequestApplovinMax
        ? L1CachedCount() >= 1
        : L1CachedCount() >= EnoughWinners && CachedCount() >= EnoughAds;

    public int CachedCount() => ValidAds().Count(ad => ad.IsReady());

    public int L1CachedCount() => ValidAds().Count(ad => ad.IsReady() && ad.DispatchSource == DispatchSource.Result);

    public int L2CachedCount() => CachedCount() - L1CachedCount();

    /// <summary>The two tiers' counts, such as "1_2". An ad that was just taken out can be counted back in.</summary>
    public string GetCacheInfo(IMediationAd? taken = null)
    {
        var winners = L1CachedCount() + (taken?.DispatchSource == DispatchSource.Result ? 1 : 0);
        var others = L2CachedCount() + (taken?.DispatchSource == DispatchSource.Unknown ? 1 : 0);
        return $"{winners}_{others}";
    }

    public HashSet<string> GetCachedAdMobUnits() =>
        [.. ValidAds().Where(ad => ad.AdParam.Platform == Platform.Admob).Select(ad => ad.AdParam.SdkUnitId)];

    /// <summary>
    /// Notes whether all sources of a rewarded load are Applovin's. The cache holds only one ad for each of those shared units,
    /// so one winner must then count as a full cache.
    /// </summary>
    public void NotifyBeforeGroupRequestListStart(RequestParameter requestParam, IEnumerable<AdParameter> adParameters)
    {
        if (requestParam.Style == ADStyle.Reward)
            _isRewardAndOnlyRequestApplovinMax = adParameters.All(source => source.Platform == Platform.Applovin);
    }

    private List<IFullScreenAd> ValidAds()
    {
        RemoveAndDisposeInvalidateAd();
        return _cachedAds;
    }

    /// <summary>The cache keeps no timer: expired and spent ads are dropped whenever it is read.</summary>
    private void RemoveAndDisposeInvalidateAd()
    {
        MainThread.Check();
        foreach (var invalid in _cachedAds.FindAll(ad => ad.Invalidate() || (IsOfSharedUnit(ad) && !ad.IsReady())))
        {
            _cachedAds.Remove(invalid);
            invalid.Dispose();
        }
    }

    private bool IsOfSharedUnit(IFullScreenAd ad) => adStyle == ADStyle.Reward && ad.AdParam.Platform == Platform.Applovin;
}
