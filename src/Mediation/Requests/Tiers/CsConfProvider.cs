using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>
/// Chooses the three tiers of a price ladder that one load asks. Position 0 is the top of the ladder, and level L stands for the
/// window of the positions L, L+1 and L+2.
/// </summary>
public static class CsConfProvider
{
    public const int NoLevel = AdPrefs.NoCsLevel;
    public const int WindowSize = 3;

    /// <summary>One load's choice of tiers.</summary>
    /// <param name="CsPlatform">The network whose sources form the ladder.</param>
    /// <param name="LevelKey">The key under which the level is stored. Other units or another order give another key.</param>
    /// <param name="Level">The remembered level.</param>
    /// <param name="OriginCsPlatformRequests">The whole ladder.</param>
    /// <param name="NormalSelectCsPlatformRequests">The tiers of the level.</param>
    /// <param name="OptimizedSelectCsPlatformRequests">The tiers that are really asked.</param>
    /// <param name="SelectedRequests">Those tiers and the sources of all other networks.</param>
    public sealed record Conf(
        Platform CsPlatform,
        string LevelKey,
        int Level,
        List<AdParameter> OriginCsPlatformRequests,
        List<AdParameter> NormalSelectCsPlatformRequests,
        List<AdParameter> OptimizedSelectCsPlatformRequests,
        List<AdParameter> SelectedRequests)
    {
        public bool ChosenCsV11OptimizeStrategy => !OptimizedSelectCsPlatformRequests.SequenceEqual(NormalSelectCsPlatformRequests);
    }

    public static Conf GenerateCsConf(RequestParameter reqParam, IReadOnlyList<AdParameter> originRequests, Platform csPlatform)
    {
        var ladder = originRequests.Where(source => source.Platform == csPlatform).ToList();
        var key = GetLevelKey(ladder.Select(tier => tier.SdkUnitId));
        if (ladder.Count <= WindowSize)
            return new Conf(csPlatform, key, NoLevel, ladder, ladder, ladder, [.. originRequests]);

        var level = ReadLevel(key, ladder.Count);
        var normal = GetLevelIndexes(level, ladder.Count).Select(index => ladder[index]).ToList();
        var cache = AdCacheHolder.GetInstance(reqParam.Style);
        var optimize = reqParam.Controller.Concurrent == ConcurrentMode.CsV11
            && level != NoLevel
            && csPlatform == Platform.Admob
            && cache.L1CachedCount() > 0;
        var chosen = optimize ? SkipCachedTiers(ladder.Take(level + WindowSize), normal, cache.GetCachedAdMobUnits()) : normal;
        var selected = originRequests.Where(source => source.Platform != csPlatform || chosen.Contains(source)).ToList();
        return new Conf(csPlatform, key, level, ladder, normal, chosen, selected);
    }

    public static string GetLevelKey(IEnumerable<string> unitIds) => Digest.Md5(string.Join(',', unitIds));

    private static int ReadLevel(string key, int tierCount) =>
        AdPrefs.GetCsLevel(key) is var level and >= 0 && level <= tierCount - WindowSize ? level : NoLevel;

    /// <summary>
    /// The positions of a level's tiers. While no level is known, three tiers spread over the ladder are asked, to find out where
    /// it has ads.
    /// </summary>
    public static int[] GetLevelIndexes(int curLevel, int csPlatformCount) => curLevel == NoLevel
        ? [2 * csPlatformCount / 5 - 1, 2 * csPlatformCount / 3 - 1, csPlatformCount - 1]
        : [curLevel, curLevel + 1, curLevel + 2];

    /// <summary>The level whose window has this tier in its middle, as far as the ladder's ends allow.</summary>
    public static int GenerateNewLevel(int tierCount, int hitIndex) => Math.Clamp(hitIndex - 1, 0, tierCount - WindowSize);

    // An ad of a cached unit is already in hand, so its place goes to the nearest tier above.
    private static List<AdParameter> SkipCachedTiers(
        IEnumerable<AdParameter> reachable, List<AdParameter> normal, IReadOnlySet<string> cached)
    {
        var uncached = reachable.Where(tier => !cached.Contains(tier.SdkUnitId)).TakeLast(WindowSize);
        return [.. uncached.Union(normal).Take(WindowSize).OrderBy(tier => tier.AdStep)];
    }
}
