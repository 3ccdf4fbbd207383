namespace Vantrel.Game.Model.Messages;

/// <summary>News from the game model. Its subscribers have all run when <see cref="Publish"/> returns.</summary>
public abstract record Message
{
    public abstract void Publish();
}

/// <summary>Lets a message publish itself under its own type, which is the only one whose subscribers hear it.</summary>
public abstract record Message<TSelf> : Message where TSelf : Message<TSelf>
{
    public sealed override void Publish() => Broker.Default.Publish((TSelf)this);
}
