namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The root of the stopwatch's show.</summary>
public sealed class StopwatchEnvironment : Component
{
    /// <summary>Hidden until the show starts.</summary>
    public required Node Stopwatch { get; set; }
}
