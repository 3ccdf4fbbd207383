/*
 * Holds the sizes of the levels past a layer's table as a list that LevelData cycles through by
 * position, so the order of the rows, not their LevelId, decides which level gets which.
 */
namespace Vantrel.Game.Model.Layers;

public sealed class LevelGenerationSourceTable : SettingsAsset
{
    [Stored("generationSources")] public List<LevelGenerationSource> GenerationSources { get; init; } = [];
}

/// <summary>The size of a level that lies beyond a layer's table.</summary>
public readonly record struct LevelGenerationSource(
    [property: Stored("levelId")] int LevelId,
    [property: Stored("length")] int Length,
    [property: Stored("width")] int Width,
    [property: Stored("number")] int Number)
{
    public override string ToString() => $"levelId: {LevelId}, length: {Length}, width: {Width}, number: {Number}";
}
