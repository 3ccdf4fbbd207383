namespace Vantrel.Game.Core.Messages;

/// <summary>The interface's messages about a play of a level.</summary>
public static class GameUI
{
    /// <summary>
    /// Stars were earned and fly from a world position to the counter. If none were, it shows the total at once. The total also counts
    /// the merges that still run, each of which tells of its own stars when it ends.
    /// </summary>
    public sealed record AddStars(int Stars, int Earned, Vector3 StartPosition) : UIMessage<AddStars>;

    /// <summary>
    /// The combo has grown or ended, or a new play resets it. The screen shows it after <paramref name="Offset"/> seconds, when the
    /// merge has been seen.
    /// </summary>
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

    /// <summary>The level is won. This comes with the winning tap, while its merge is still to be seen.</summary>
    public sealed record Victory(int FinalStars, int CountdownStars, int Level, int MatchedNum) : UIMessage<Victory>;

    /// <summary>The victory's star flight halts for an ad, or goes on. Both come even if no ad is due.</summary>
    public sealed record VictoryAdShow(bool IsStart) : UIMessage<VictoryAdShow>;

    /// <summary>Follows <see cref="VictoryStarFinish"/>, and has the clock run down to zero.</summary>
    public sealed record VictorySnap(int FinalStars, int CountdownStars, int Level) : UIMessage<VictorySnap>;

    /// <summary>The victory's stars have flown, and the victory screen may open.</summary>
    public sealed record VictoryStarFinish : UIMessage<VictoryStarFinish>;
}
