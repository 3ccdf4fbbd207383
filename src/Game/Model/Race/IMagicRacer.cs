namespace Vantrel.Game.Model.Race;

/// <summary>Someone who takes part in a race.</summary>
public interface IMagicRacer
{
    string Name { get; }

    int LevelCompleted { get; }
}
