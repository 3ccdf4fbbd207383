namespace Vantrel.Game.Core.Messages;

/// <summary>The interface's messages about a play of a level.</summary>
public static class GameUI
{
    /// <summary>Stars were earned and fly from a world position to the counter.</summary>
    public sealed record AddStars(int Stars, Vector3 StartPosition) : UIMessage<AddStars>;

    public sealed record Combo(int Value, float Countdown, bool IsVictory, float Offset) : UIMessage<Combo>;

    /// <summary>A confirmation dialog has opened or closed.</summary>
    public sealed record Confirm(bool NeedPause) : UIMessage<Confirm>;

    /// <summary>The seconds that are left.</summary>
    public sealed record Countdown(int Time) : UIMessage<Countdown>;

    public sealed record GameStarted(int LevelId) : UIMessage<GameStarted>;

    public sealed record Level(int LevelId) : UIMessage<Level>;

    /// <summary>The player has pressed play on the level-start screen.</summary>
    public sealed record Play(bool SelectClock, bool SelectMagnet, int LevelId, bool FromFail) : UIMessage<Play>;

    /// <summary>The stopwatch booster adds its seconds.</summary>
    public sealed record Stopwatch(int ExtraTime) : UIMessage<Stopwatch>;

    public sealed record Victory(int FinalStars, int CountdownStars, int Level, int MatchedNum) : UIMessage<Victory>;

    /// <summary>The ad before the victory's star flight has begun or ended.</summary>
    public sealed record VictoryAdShow(bool IsStart) : UIMessage<VictoryAdShow>;

    public sealed record VictorySnap(int FinalStars, int CountdownStars, int Level) : UIMessage<VictorySnap>;

    public sealed record VictoryStarFinish : UIMessage<VictoryStarFinish>;
}
