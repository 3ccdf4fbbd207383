namespace Vantrel.Game.Model.Messages;

/// <summary>The play is lost, unless the player revives it.</summary>
public sealed record GameOver(GameOverForm GameOverForm) : Message<GameOver>
{
    public static GameOver CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}
