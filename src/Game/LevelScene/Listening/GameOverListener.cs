using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>Tells the scene that the play is lost.</summary>
public sealed class GameOverListener : MessageListener<GameOver>
{
    public GameEvent OnGameOver { get; } = new();

    protected override void OnMessage(GameOver message) => OnGameOver.Invoke();
}
