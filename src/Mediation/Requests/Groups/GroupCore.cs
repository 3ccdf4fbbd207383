using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>Puts a controller's sources in order of value.</summary>
public static class GroupCore
{
    /// <summary>What a source counts for in an order.</summary>
    public interface IAdValueProvider
    {
        double GetAdValue(PlatformMedium medium);
    }

    public static List<PlatformMedium> SortByPriority4Serial(IReadOnlyList<PlatformMedium> mediums) =>
        SortByPriority(mediums, new DefaultAdValueProvider());

    /// <summary>
    /// Highest value first. Sources without a value keep their configured positions, and the others are ranked around them.
    /// </summary>
    public static List<PlatformMedium> SortByPriority(IReadOnlyList<PlatformMedium> mediums, IAdValueProvider provider)
    {
        var keys = mediums.Select(medium => medium.Key).ToList();
        var ranked = mediums.Where(medium => provider.GetAdValue(medium) > 0).OrderByDescending(provider.GetAdValue).ToList();
        foreach (var unvalued in mediums.Where(medium => provider.GetAdValue(medium) is not > 0))
            ranked.Insert(keys.IndexOf(unvalued.Key), unvalued);
        return ranked;
    }

    /// <summary>The index from which a serial group's sources rank below a loaded ad, or -1 when the ad's source is unknown.</summary>
    public static int FindTargetPosition(
        IReadOnlyList<PlatformMedium> originPlatformMediums, IGroupRequest groupRequester, IMediationAd target)
    {
        var wanted = groupRequester.GetRequests().Append(target.AdParam).Select(source => source.Medium.Key).ToHashSet();
        return Rank([.. originPlatformMediums.Where(medium => wanted.Contains(medium.Key))], target).Position;
    }

    /// <summary>The sources ranked just above and just below an ad.</summary>
    public static (PlatformMedium? Higher, PlatformMedium? Lower) FindFbValueScope(
        IReadOnlyList<PlatformMedium> originPlatformMediums, IMediationAd target)
    {
        var (ranked, position) = Rank(originPlatformMediums, target);
        return (ranked.ElementAtOrDefault(position - 1), ranked.ElementAtOrDefault(position + 1));
    }

    private static (List<PlatformMedium> Ranked, int Position) Rank(IReadOnlyList<PlatformMedium> mediums, IMediationAd target)
    {
        var ranked = SortByPriority(mediums, new AdValueProviderWithTarget(target));
        return (ranked, ranked.FindIndex(medium => medium.Key == target.AdParam.Medium.Key));
    }

    private sealed class DefaultAdValueProvider : IAdValueProvider
    {
        public double GetAdValue(PlatformMedium medium) => medium.ExtraData.ECpm;
    }

    /// <summary>The target's own source counts with what its ad is really worth.</summary>
    private sealed class AdValueProviderWithTarget(IMediationAd target) : IAdValueProvider
    {
        public double GetAdValue(PlatformMedium medium) =>
            medium.Key == target.AdParam.Medium.Key ? target.GetValue() : medium.ExtraData.ECpm;
    }
}
