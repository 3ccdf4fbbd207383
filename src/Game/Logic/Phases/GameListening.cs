using R3;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Phases;

/// <summary>Subscriptions that end with a game. A handler that fails is logged, and the others still hear the news.</summary>
public static class GameListening
{
    extension(IGame game)
    {
        public void On<TMessage>(Action<TMessage> handler) => game.On(Broker.Default.Receive<TMessage>(), handler);

        public void On<T>(Observable<T> stream, Action<T> handler) => game.AddDisposable(stream.Subscribe(handler));
    }
}
