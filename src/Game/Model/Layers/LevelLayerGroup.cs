namespace Vantrel.Game.Model.Layers;

/// <summary>The saved record of which difficulty group the player was put in, and of the times that decided it.</summary>
public sealed class LevelLayerGroup
{
    [Stored("groupName")] public string? Group { get; set; }
    [Stored("levelsAveragePassTime")] public LevelsAveragePassTime AveragePassTime { get; set; } = new();
    [Stored("isActivated")] public bool IsActivated { get; private set; }

    public void Active() => IsActivated = true;
}

public sealed class LevelsAveragePassTime
{
    [Stored("times")] private List<float> Times { get; set; } = [];

    /// <summary>The mean of the recorded seconds; 0 without any.</summary>
    public float Value => Times.DefaultIfEmpty().Average();

    public void Record(float time) => Times.Add(time);
}

public readonly record struct DynamicDifficultyGroup([property: Stored("name")] string Name);
