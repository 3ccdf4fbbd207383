using Vantrel.Game.Core.Controllers;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>A component that hears one kind of message while it is enabled.</summary>
public abstract class MessageListener<TMessage> : Controller
{
    protected override IDisposable AddHandler() => Broker.Default.Subscribe<TMessage>(OnMessage);

    protected abstract void OnMessage(TMessage message);
}
