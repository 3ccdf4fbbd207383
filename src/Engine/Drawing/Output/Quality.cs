namespace Vantrel.Engine.Drawing.Output;

/// <summary>How finely meshes are drawn. Every run starts at the highest level.</summary>
public static class Quality
{
    private static readonly (string Name, float Supersampling)[] _levels = [("Low", 1), ("Medium", 1.5f), ("High", 2)];
    private static readonly HostLocal<int> _level = new(() => HighestLevel);

    public static int HighestLevel => _levels.Length - 1;

    public static int Level
    {
        get => _level.Value;
        set => _level.Value = Math.Clamp(value, 0, HighestLevel);
    }

    public static string Name => _levels[Level].Name;

    /// <summary>The pile is drawn at most this many times as large as it is shown.</summary>
    public static float SupersamplingLimit => _levels[Level].Supersampling;
}
