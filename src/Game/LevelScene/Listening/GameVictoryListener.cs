using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>Tells the scene that the play is won.</summary>
public sealed class GameVictoryListener : MessageListener<Victory>
{
    public GameEvent OnGameVictory { get; } = new();

    protected override void OnMessage(Victory message) => OnGameVictory.Invoke();
}
