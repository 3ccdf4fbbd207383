namespace Vantrel.Game.Model.Rules;

/// <summary>Why a play was lost.</summary>
public enum GameOverForm
{
    OutOfBox = 0,
    TimeOut = 1,
}

public interface IGameOverRaiser
{
    void RaiseGameOver(GameOverForm gameOverForm);
}
