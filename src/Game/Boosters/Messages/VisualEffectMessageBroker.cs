namespace Vantrel.Game.Boosters.Messages;

/// <summary>Carries the requests for visual effects, apart from the game's own messages.</summary>
public sealed class VisualEffectMessageBroker : SettingsAsset
{
    public Broker Broker { get; } = Broker.Effects;

    public void Publish<T>(T message) => Broker.Publish(message);

    public R3.Observable<T> Receive<T>() => Broker.Receive<T>();
}
