/*
 * Carries the values of one level's row and prints them for the log, where a missing list of model
 * ids looks the same as an empty one.
 */
namespace Vantrel.Game.Model.Levels;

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

    /// <summary>
    /// Each id is followed by a comma, the last one too: 4 and 7 give "4,7,".
    /// </summary>
    internal static string IdList(IEnumerable<int> ids) => string.Concat(ids.Select(id => $"{id},"));
}
