namespace Vantrel.Game.Model.Levels;

/// <summary>A main level, as the level table describes it. An item count below 1 means one item for each cell of the area.</summary>
public sealed class Level(int length, int width, int identifier, int entityCount) : ILevel, IPairMatchTimeLimit
{
    /// <summary>The number of equal items that merge.</summary>
    public const int SetSize = 3;

    /// <summary>The default, and despite its name the upper bound, of the time for one group.</summary>
    public const float PairMatchMinTime = 27;

    public static Range WidthRange => 1..16;
    public static Range LengthRange => 1..11;

    public int Identifier => identifier;
    public int Length { get; } = Math.Max(1, length);
    public int Width { get; } = Math.Max(1, width);
    public int EntityCount { get; } = Math.Max(SetSize, entityCount < 1 ? length * width : entityCount);
    public int MatchRequiredNum => SetSize;
    public int PairMatchNum => EntityCount / MatchRequiredNum;
    public int Duration => LevelLimitDuration;
    public float PairMatchTime => PairMatchMinTime;

    public int LevelLimitDuration { get; set; }
    public int PackId { get; set; } = -1;
    public int ModelCount { get; set; }
    public int PairCount { get; set; }

    /// <summary>Despite its name the lower bound of the time for one group.</summary>
    public static float GetPairMatchMaxTime() => 8.1f;

    public static float ClampPairMatchTime(float value) => Math.Clamp(value, GetPairMatchMaxTime(), PairMatchMinTime);

    public int GetDurationForExp8() => LevelLimitDuration;

    public override string ToString() =>
        $"Identifier: {Identifier}, Length: {Length}, Width: {Width}, EntityCount: {EntityCount}, PairMatchNum: {PairMatchNum}, " +
        $"MatchRequiredNum: {MatchRequiredNum}, Duration: {Duration}, PairMatchTime: {PairMatchTime}";
}
