using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Levels;

/// <summary>What the rules need to know about a level.</summary>
public interface ILevel : IIdentifiable
{
    int Length { get; }
    int Width { get; }

    /// <summary>The number of groups of equal items.</summary>
    int PairMatchNum { get; }

    /// <summary>The number of items in a group.</summary>
    int MatchRequiredNum { get; }

    /// <summary>The countdown in seconds.</summary>
    int Duration { get; }
}

public interface IPairMatchTimeLimit
{
    /// <summary>The seconds granted for one more group.</summary>
    float PairMatchTime { get; }
}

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
