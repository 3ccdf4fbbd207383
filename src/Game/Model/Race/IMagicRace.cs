namespace Vantrel.Game.Model.Race;

public interface IMagicRace
{
    /// <summary>The levels that a racer must win to finish.</summary>
    int CompletedTarget { get; }
}
