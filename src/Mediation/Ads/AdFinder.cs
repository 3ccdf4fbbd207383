namespace Vantrel.Mediation.Ads;

/// <summary>The one rule that ranks ads: by value, then by their source's place in the configuration, then oldest first.</summary>
public static class AdFinder
{
    /// <summary>An ad of unknown value beats the best valued one only when its source is listed earlier.</summary>
    public static T? FindBestAd<T>(IReadOnlyCollection<T> ads) where T : class, IMediationAd
    {
        var inOrder = ads.OrderBy(VirtualAdStep).ThenBy(ad => ad.GetCreatedTime()).ToList();
        var valued = inOrder.Where(ad => ad.GetValue() > 0).MaxBy(ad => ad.GetValue());
        var unvalued = inOrder.Find(ad => ad.GetValue() <= 0);
        return valued is null || (unvalued is not null && VirtualAdStep(unvalued) < VirtualAdStep(valued)) ? unvalued : valued;
    }

    public static IMediationAd? FindBestAd(GroupResult[] groupResults) =>
        FindBestAd([.. groupResults.Select(result => result.GetResult()).OfType<IMediationAd>()]);

    /// <summary>Takes the best ready ad that meets the condition out of the list.</summary>
    public static T? FindBestAd4Cache<T>(List<T> cachedAds, Predicate<T>? condition = null) where T : class, IMediationAd
    {
        var best = FindBestAd(cachedAds.FindAll(ad => ad.IsReady() && condition?.Invoke(ad) != false));
        cachedAds.RemoveAll(ad => ad == best);
        return best;
    }

    /// <summary>The source's place as a fraction of its list, so that ads of different placements can be compared.</summary>
    public static double VirtualAdStep(IMediationAd ad) =>
        ad.ReqParam.Controller.Mediums.Count is var count and > 0 ? (double)ad.AdParam.AdStep / count : int.MaxValue;
}
