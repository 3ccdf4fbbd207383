namespace Vantrel.Game.Model.Layers;

public sealed class LevelsAveragePassTime
{
    [Stored("times")] private List<float> Times { get; set; } = [];

    /// <summary>The mean of the recorded seconds; 0 without any.</summary>
    public float Value => Times.DefaultIfEmpty().Average();

    public void Record(float time) => Times.Add(time);
}
