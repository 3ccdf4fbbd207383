using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Connects the scene's presenters to the effect messages, and can end all that they are showing.</summary>
public sealed class VisualEffectsArtist : Component
{
    private readonly Bag _subscriptions = new();
    private CancellationTokenSource? _running;

    public required VisualEffectMessageBroker VisualEffectMessageBroker { get; set; }
    public required IReadOnlyList<VisualEffectPresenter> VisualEffectPresenters { get; set; }

    /// <summary>The effects start the shake directly and not through a presenter, so <see cref="ClearAll"/> stops it separately.</summary>
    public required CameraShakeEffect CameraShake { get; set; }

    protected override void OnEnable()
    {
        ClearAll();
        foreach (var presenter in VisualEffectPresenters)
            _subscriptions.Add(presenter.Register(VisualEffectMessageBroker.Broker));
    }

    /// <summary>Ends every running effect before it returns. Later ones play as usual.</summary>
    public void ClearAll()
    {
        using var ended = _running;
        _running = new();
        foreach (var presenter in VisualEffectPresenters)
            presenter.CancellationToken = _running.Token;
        ended?.Cancel();
        CameraShake.Stop();
    }

    protected override void OnDisable()
    {
        _subscriptions.Clear();
        ClearAll();
    }
}

/// <summary>Turns one kind of effect message into an effect in the scene. Most stand on the page of their effect.</summary>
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

/// <summary>Vibrates for a skill, after the delay that it asks for.</summary>
public sealed class VibratorPresenter : VisualEffectPresenter<VibratorMessage>
{
    public required OneShotVibrationChannel OneShotVibrationChannel { get; set; }

    protected override Task Display(VibratorMessage message) => OnVibratorEvent(message);

    private async Task OnVibratorEvent(VibratorMessage message)
    {
        Log.Info($"VibrationDelay={message.Delay}");
        if (message.Delay > 0)
            await Wait.Seconds(message.Delay / 1000.0, CancellationToken);
        OneShotVibrationChannel.Raise(message.Duration);
    }
}
