namespace Vantrel.Playtest.Robots;

public enum Outcome
{
    Won,
    BarFull,
    TimedOut,

    /// <summary>The game's fault: the play has not ended as it should, or an item is out of reach for good.</summary>
    Stuck,
}

/// <summary>How one play of the <see cref="Robot"/> went.</summary>
public sealed record RobotReport(int Level, Outcome Outcome, string Details)
{
    public override string ToString() => $"level {Level} {Outcome}: {Details}";
}
