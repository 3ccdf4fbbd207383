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

/// <summary>
/// Asks the scene's connector to add props to the profile. <paramref name="From"/> is the name of the chest that held them, or
/// "notEnough" for the dialog that offers a prop which has run out.
/// </summary>
public sealed record AddPropMessage(string PropsName, int Count, bool IsReward, string From) : UIMessage<AddPropMessage>;

/// <summary>A rewarded ad was watched to its end.</summary>
public sealed record AdvertiseCompletedMessage : UIMessage<AdvertiseCompletedMessage>;

/// <summary>Asks the level scene to go back to the home scene.</summary>
public sealed record ToHome(int Stars, bool IsGivenUpGame) : UIMessage<ToHome>;

/// <summary>The mean progress of the loading tasks, from 0 to 1. The sender reuses one message.</summary>
public sealed record LoadingProgressMessage : UIMessage<LoadingProgressMessage>
{
    public float Progress { get; set; }
}
