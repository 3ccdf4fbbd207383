namespace Vantrel.Game.Logic.Phases;

/// <summary>From now on taps count.</summary>
public interface IGameStart : ILogic
{
    void OnStart();
}
