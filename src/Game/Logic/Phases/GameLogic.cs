using R3;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

/// <summary>A logic that serves one game at a time, from its building to its release.</summary>
public abstract class GameLogic : IGameNext, IGameRelease
{
    public bool Enable { get; set; } = true;

    protected IGame? Game { get; private set; }

    public void OnNext(IGame game) => Join(Game = game);

    /// <summary>The place for the subscriptions that end with the game.</summary>
    protected abstract void Join(IGame game);

    public virtual void OnRelease() => Game = null;
}

/// <summary>Subscriptions that end with a game.</summary>
public static class GameListening
{
    extension(IGame game)
    {
        public void On<TMessage>(Action<TMessage> handler) => game.On(Broker.Default.Receive<TMessage>(), handler);

        public void On<T>(Observable<T> stream, Action<T> handler) => game.AddDisposable(stream.Subscribe(handler));
    }
}
