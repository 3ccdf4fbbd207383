namespace Vantrel.Game.Model.Messages;

/// <summary>The player has accepted the loss.</summary>
public sealed record GameFail(GameOverForm GameOverForm) : Message<GameFail>
{
    public static GameFail CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}
