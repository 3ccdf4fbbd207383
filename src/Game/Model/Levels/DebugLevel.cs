namespace Vantrel.Game.Model.Levels;

/// <summary>A level made up in the debug panel. It uses the whole build area.</summary>
public sealed class DebugLevel(int pairMatchNum, int duration) : ILevel
{
    private const int ShortestDuration = 5;

    public int Identifier { get; set; }
    public int Length => Level.LengthRange.End.Value;
    public int Width => Level.WidthRange.End.Value;
    public int PairMatchNum { get; set; } = Math.Max(1, pairMatchNum);
    public int MatchRequiredNum => Level.SetSize;
    public int Duration { get; } = Math.Max(ShortestDuration, duration);
}
