using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>Tells the scene that a lost play goes on.</summary>
public sealed class GameResurrectionListener : MessageListener<Resurrection>
{
    public GameEvent OnGameResurrection { get; } = new();

    protected override void OnMessage(Resurrection message) => OnGameResurrection.Invoke();
}
