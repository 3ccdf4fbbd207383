namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Turns one kind of effect message into an effect in the scene.</summary>
public abstract class VisualEffectPresenter : Component
{
    public CancellationToken CancellationToken { get; set; }

    public abstract IDisposable Register(Broker messageReceiver);
}

/// <summary>A presenter whose effects run on by themselves, side by side.</summary>
public abstract class VisualEffectPresenter<TMessage> : VisualEffectPresenter
{
    public override IDisposable Register(Broker messageReceiver) =>
        messageReceiver.Subscribe<TMessage>(message => Display(message).Detach());

    protected abstract Task Display(TMessage message);
}
