namespace Vantrel.Game.Logic.Phases;

/// <summary>The game has been disposed.</summary>
public interface IGameRelease : ILogic
{
    void OnRelease();
}
