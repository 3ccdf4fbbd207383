namespace Vantrel.Game.Core.Messages;

/// <summary>A message of the interface. Its subscribers have all run when <see cref="Publish()"/> returns.</summary>
public abstract record UIMessage
{
    public object? Sender { get; private set; }

    public abstract void Publish();

    public void Publish(object sender)
    {
        Sender = sender;
        Publish();
    }
}

/// <summary>
/// Publishes a message under its own type. The broker goes by the exact type, so subscribers to a base type hear nothing.
/// </summary>
public abstract record UIMessage<TSelf> : UIMessage where TSelf : UIMessage<TSelf>
{
    public sealed override void Publish() => Broker.Default.Publish((TSelf)this);
}
