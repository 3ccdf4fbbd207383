namespace Vantrel.Game.Model.Layers;

/// <summary>The saved record of which difficulty group the player was put in, and of the times that decided it.</summary>
public sealed class LevelLayerGroup
{
    [Stored("groupName")] public string? Group { get; set; }
    [Stored("levelsAveragePassTime")] public LevelsAveragePassTime AveragePassTime { get; set; } = new();
    [Stored("isActivated")] public bool IsActivated { get; private set; }

    public void Active() => IsActivated = true;
}

public readonly record struct DynamicDifficultyGroup([property: Stored("name")] string Name);
