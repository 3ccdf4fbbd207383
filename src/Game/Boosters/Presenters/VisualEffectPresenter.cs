/*
 * Links effect messages to the effects that show them. A presenter's Register subscribes it to its
 * one message type, and each message then starts Display without waiting for earlier ones to
 * finish. Subclasses supply only Display, and some prepare their effect in OnEnable. The shared
 * CancellationToken is the way to end what is running, as disposing a subscription merely stops
 * new messages.
 */
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Turns one kind of effect message into an effect in the scene.</summary>
public abstract class VisualEffectPresenter : Component
{
    /// <summary>
    /// VisualEffectsArtist replaces it at each ClearAll. Display reads it when an effect starts, so
    /// a running effect keeps its old token and later ones get the new one.
    /// </summary>
    public CancellationToken CancellationToken { get; set; }

    public abstract IDisposable Register(Broker messageReceiver);
}

/// <summary>A presenter whose effects run on by themselves, side by side.</summary>
public abstract class VisualEffectPresenter<TMessage> : VisualEffectPresenter
{
    /// <summary>
    /// Detached because a subscriber cannot await: bolts sent together must overlap, not queue.
    /// </summary>
    public override IDisposable Register(Broker messageReceiver) =>
        messageReceiver.Subscribe<TMessage>(message => Display(message).Detach());

    protected abstract Task Display(TMessage message);
}

/// <summary>Shows the bolts.</summary>
public sealed class LightingPresenter : VisualEffectPresenter<LightingEffectMessage>
{
    public required LightningEffect LightningEffect { get; set; }

    protected override Task Display(LightingEffectMessage message) =>
        LightningEffect.Display(message.Delay, message.StartPosition, message.EndPosition, CancellationToken);
}

/// <summary>Shows the frost.</summary>
public sealed class FreezeTimePresenter : VisualEffectPresenter<FreezeTimeEffectMessage>
{
    /// <summary>
    /// Null until OnEnable has run, so no message may be shown before that.
    /// </summary>
    private FreezeTimeEffect _effect = null!;

    public required FreezeTimeEffectLoading FreezeTimeEffectLoading { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera TopCamera { get; set; }
    public Node? Parent { get; set; }

    protected override void OnEnable()
    {
        // The effect comes from the loading object and not from the scene, so it has to be given
        // the scene's cameras and parent before it plays.
        _effect = FreezeTimeEffectLoading.FreezeTimeEffect;
        _effect.BaseCamera = BaseCamera;
        _effect.TopCamera = TopCamera;
        _effect.Parent = Parent;
    }

    protected override Task Display(FreezeTimeEffectMessage message) => _effect.Display(message.StartPosition, CancellationToken);
}

/// <summary>Shows the comet that opens the extra place.</summary>
public sealed class BoxAdderPresenter : VisualEffectPresenter<BoxAdderEffectMessage>
{
    public required BoxAdderEffect Effect { get; set; }
    public required TransformAnchor TrailEndTransformAnchor { get; set; }
    public required Camera UICamera { get; set; }

    /// <summary>
    /// The effect needs this camera before its first Display, which passes it only positions and
    /// the token.
    /// </summary>
    protected override void OnEnable() => Effect.UICamera = UICamera;

    protected override Task Display(BoxAdderEffectMessage message) =>
        TrailEndTransformAnchor.Value is { } place
            ? Effect.Display(message.TrailStartPosition, place.Position, CancellationToken)
            : Task.CompletedTask;
}

/// <summary>Shows the broom.</summary>
public sealed class BoxCleanerPresenter : VisualEffectPresenter<BoxCleanerEffectMessage>
{
    public required BoxCleanerEffect Effect { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera MainCamera { get; set; }

    /// <summary>
    /// The message holds a world point, so it is converted from the main camera to the base camera
    /// before the effect sees it.
    /// </summary>
    protected override Task Display(BoxCleanerEffectMessage message) =>
        Effect.Display(WorldPositionToUI(message.BroomAppearPosition), CancellationToken);

    private Vector3 WorldPositionToUI(Vector3 position) => Cameras.Convert(position, MainCamera, BaseCamera);
}

/// <summary>Shows the whirlwind.</summary>
public sealed class WindUpPresenter : VisualEffectPresenter<WindUpEffectMessage>
{
    public required WindUpEffect Effect { get; set; }

    /// <summary>
    /// The message carries no data, so the token is all that the effect needs.
    /// </summary>
    protected override Task Display(WindUpEffectMessage message) => Effect.Display(CancellationToken);
}

/// <summary>Vibrates for a skill, after the delay that it asks for.</summary>
public sealed class VibratorPresenter : VisualEffectPresenter<VibratorMessage>
{
    public required OneShotVibrationChannel OneShotVibrationChannel { get; set; }

    protected override Task Display(VibratorMessage message) => OnVibratorEvent(message);

    private async Task OnVibratorEvent(VibratorMessage message)
    {
        Log.Info($"VibrationDelay={message.Delay}");
        // Without a delay the vibration is raised within the message's own call. With one,
        // cancelling during the wait means that it is not raised at all.
        if (message.Delay > 0)
            await Wait.Seconds(message.Delay / 1000.0, CancellationToken);
        OneShotVibrationChannel.Raise(message.Duration);
    }
}
