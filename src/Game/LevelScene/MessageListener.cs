using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene;

/// <summary>A component that hears one kind of message while it is enabled.</summary>
public abstract class MessageListener<TMessage> : Controller
{
    protected override IDisposable AddHandler() => Broker.Default.Subscribe<TMessage>(OnMessage);

    protected abstract void OnMessage(TMessage message);
}

/// <summary>Tells the scene that the play is lost. Nothing in the game uses it.</summary>
public sealed class GameOverListener : MessageListener<GameOver>
{
    public GameEvent OnGameOver { get; } = new();

    protected override void OnMessage(GameOver message) => OnGameOver.Invoke();
}

/// <summary>Tells the scene that a lost play goes on. Nothing in the game uses it.</summary>
public sealed class GameResurrectionListener : MessageListener<Resurrection>
{
    public GameEvent OnGameResurrection { get; } = new();

    protected override void OnMessage(Resurrection message) => OnGameResurrection.Invoke();
}

/// <summary>Tells the scene that the play is won.</summary>
public sealed class GameVictoryListener : MessageListener<Victory>
{
    public GameEvent OnGameVictory { get; } = new();

    protected override void OnMessage(Victory message) => OnGameVictory.Invoke();
}

/// <summary>Tells the scene where the items of a merge have met.</summary>
public sealed class MergeEndListener : MessageListener<MergeEndMessage>
{
    public GameEvent<Vector3> OnMergeEnd { get; } = new();
    public GameEvent<Vector3> OnMergeEndUI { get; } = new();

    protected override void OnMessage(MergeEndMessage message)
    {
        OnMergeEnd.Invoke(message.Position);
        OnMergeEndUI.Invoke(message.UIPosition);
    }
}

/// <summary>Raises one of two events for a switch's present value, and for each change.</summary>
public sealed class BoolReactiveChannelListener : Controller
{
    public required BoolReactiveChannel BoolReactiveChannel { get; set; }
    public GameEvent TrueEvent { get; } = new();
    public GameEvent FalseEvent { get; } = new();

    protected override IDisposable AddHandler() =>
        BoolReactiveChannel.ReactiveProperty.Subscribe(isOn => (isOn ? TrueEvent : FalseEvent).Invoke());
}
