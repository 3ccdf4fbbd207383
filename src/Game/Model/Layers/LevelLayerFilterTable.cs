namespace Vantrel.Game.Model.Layers;

public sealed class LevelLayerFilterTable
{
    [Stored("filters")] public List<LevelLayerFilter> Filters { get; init; } = [];
}

/// <summary>The test that a player of a layer must pass to rise to the next one.</summary>
public readonly record struct LevelLayerFilter(
    [property: Stored("filterId")] string FilterId,
    [property: Stored("testNumber")] int TestNumber,
    [property: Stored("timesToRestore")] int TimesToRestore)
{
    public bool IsValid => !string.IsNullOrEmpty(FilterId) && TestNumber > 0;

    public override string ToString() => $"FilterId: {FilterId}, TestNumber: {TestNumber}, TimesToRestore: {TimesToRestore}";
}
