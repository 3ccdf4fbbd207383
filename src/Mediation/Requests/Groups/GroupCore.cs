using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>Puts a controller's sources in order of value.</summary>
public static class GroupCore
{
    public static List<PlatformMedium> SortByPriority4Serial(IReadOnlyList<PlatformMedium> mediums) => SortByPriority(mediums, medium => medium.ExtraData.ECpm);

    /// <summary>Highest value first. Sources without a value keep their configured positions, and the others are ranked around them.</summary>
    public static List<PlatformMedium> SortByPriority(IReadOnlyList<PlatformMedium> mediums, Func<PlatformMedium, double> valueOf)
    {
        var keys = mediums.Select(medium => medium.Key).ToList();
        var ranked = mediums.Where(medium => valueOf(medium) > 0).OrderByDescending(valueOf).ToList();
        foreach (var unvalued in mediums.Where(medium => valueOf(medium) is not > 0))
            ranked.Insert(keys.IndexOf(unvalued.Key), unvalued);
        return ranked;
    }

    /// <summary>The place at which a loaded ad cuts a serial group; -1 when its source is unknown.</summary>
    public static int FindTargetPosition(IReadOnlyList<PlatformMedium> originPlatformMediums, IGroupRequest groupRequester, IMediationAd target)
    {
        var wanted = groupRequester.GetRequests().Append(target.AdParam).Select(source => source.Medium.Key).ToHashSet();
        return Rank([.. originPlatformMediums.Where(medium => wanted.Contains(medium.Key))], target).Position;
    }

    /// <summary>The sources ranked just above and just below an ad.</summary>
    public static (PlatformMedium? Higher, PlatformMedium? Lower) FindFbValueScope(IReadOnlyList<PlatformMedium> originPlatformMediums, IMediationAd target)
    {
        var (ranked, position) = Rank(originPlatformMediums, target);
        return (ranked.ElementAtOrDefault(position - 1), ranked.ElementAtOrDefault(position + 1));
    }

    // The target's own source counts with what its ad is really worth.
    private static (List<PlatformMedium> Ranked, int Position) Rank(IReadOnlyList<PlatformMedium> mediums, IMediationAd target)
    {
        var key = target.AdParam.Medium.Key;
        var ranked = SortByPriority(mediums, medium => medium.Key == key ? target.GetValue() : medium.ExtraData.ECpm);
        return (ranked, ranked.FindIndex(medium => medium.Key == key));
    }
}
