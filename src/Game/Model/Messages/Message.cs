namespace Vantrel.Game.Model.Messages;

/// <summary>News from the game model. Its subscribers have all run when <see cref="Publish"/> returns.</summary>
public abstract record Message
{
    public abstract void Publish();
}

/// <summary>
/// Publishes a message under its own type. The broker goes by the exact type, so subscribers to a base type hear nothing.
/// </summary>
public abstract record Message<TSelf> : Message where TSelf : Message<TSelf>
{
    public sealed override void Publish() => Broker.Default.Publish((TSelf)this);
}
