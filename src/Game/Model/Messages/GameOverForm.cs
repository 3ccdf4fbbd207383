namespace Vantrel.Game.Model.Messages;

/// <summary>Why a play was lost.</summary>
public enum GameOverForm
{
    OutOfBox = 0,
    TimeOut = 1,
}
