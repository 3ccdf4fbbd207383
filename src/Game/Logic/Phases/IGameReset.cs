namespace Vantrel.Game.Logic.Phases;

/// <summary>The scene is cleared for a play, be it the same level again or the next one.</summary>
public interface IGameReset : ILogic
{
    void OnReset();
}
