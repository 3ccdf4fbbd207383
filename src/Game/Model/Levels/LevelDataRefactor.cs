/*
 * Answers which settings a level number plays with. QueryMainLevel tries the exact row through a
 * dictionary keyed by level, then lets StandInFor choose another row, and logs an error if neither
 * exists. The dictionary is built from the row list at first use and then kept, so rows added
 * later are found by the list search but not by the key lookup.
 */
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Levels;

/// <summary>The level table: groups, kinds, time and pack of each level. A level without a row repeats the one before it.</summary>
[AddressablePath("Data/LevelDataRefactor")]
public sealed class LevelDataRefactor : SettingsAsset
{
    [Stored("levelConfigs")] public List<LevelConfigRefactor> LevelConfigRefactors { get; init; } = [];

    /// <summary>
    /// ToDictionary throws on a repeated LevelId, so each level may have only one row.
    /// </summary>
    public IReadOnlyDictionary<int, LevelConfigRefactor> LevelConfigDict => field ??= LevelConfigRefactors.ToDictionary(row => row.LevelId);

    /// <summary>
    /// Max throws on an empty table, so looking up any level needs at least one row.
    /// </summary>
    public int MaxMainLevel => LevelConfigDict.Keys.Max();

    public IEnumerable<LevelConfigRefactor> LevelConfigRefactorsDesc() => Enumerable.Reverse(LevelConfigRefactors);

    public LevelConfigRefactor QueryMainLevel(int levelId)
    {
        if (LevelConfigDict.TryGetValue(levelId, out var exact))
        {
            Note($"匹配到 {levelId} 的关卡配置：{exact}");
            return exact;
        }

        // The copy carries the requested number, while groups, kinds, time and pack stay those of
        // the row it was taken from.
        if (StandInFor(levelId) is { } standIn)
            return standIn with { LevelId = levelId };

        // Reached only when the level lies below every row; the caller then gets a row of zeros
        // with a null id list.
        Logger.LogError($"Can not get leveConfig for Level {levelId}");
        return default;
    }

    private LevelConfigRefactor? StandInFor(int levelId)
    {
        var last = MaxMainLevel;
        if (levelId > last)
        {
            Note($"关卡{levelId} 采用最大关卡 {last} 的配置：{LevelConfigDict[last]}");
            return LevelConfigDict[last];
        }

        // Searches by list position, so the rows must ascend by LevelId for this to be the nearest
        // one below: with rows 1, 2 and 5, level 4 takes row 2.
        var index = LevelConfigRefactors.FindLastIndex(row => row.LevelId <= levelId);
        if (index < 0)
            return null;

        var below = LevelConfigRefactors[index];
        Note($"关卡{levelId} 采用稠表关卡 {below.LevelId} 的配置：{below}");
        return below;
    }

    private static void Note(string info) => Log.Info($"Exp14Tool >>> {info}");
}

/// <summary>A row of the level table.</summary>
public readonly record struct LevelConfigRefactor(
    [property: Stored("levelId")] int LevelId,
    [property: Stored("pairCount")] int PairCount,
    [property: Stored("modelCount")] int ModelCount,
    [property: Stored("timeLimit")] int TimeLimit,
    [property: Stored("packId")] int PackId,
    [property: Stored("prioritizedModelID")] List<int>? PrioritizedModelIDList)
{
    public override string ToString() =>
        $"levelId: {LevelId}, pairCount: {PairCount}, modelCount: {ModelCount}, timeLimit: {TimeLimit}, " +
        $"packId: {PackId}, prioritizedModelID: {IdList(PrioritizedModelIDList ?? [])}";

    internal static string IdList(IEnumerable<int> ids) => string.Concat(ids.Select(id => $"{id},"));
}
