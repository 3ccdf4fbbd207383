using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>The controller of a step that plays by itself and ends on a signal of its timeline.</summary>
public abstract class CongratulationController<T> : SingleScopeController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    /// <summary>No timeline takes nearly as long.</summary>
    private const float MostSeconds = 5;

    public void Congratulate()
    {
        Requester.Congratulate();
        this.After(MostSeconds, EndWithoutSignal);
    }

    /// <summary>Without its signal the step would keep the home screen locked for good.</summary>
    private void EndWithoutSignal()
    {
        if (!Requester.IsRunning)
            return;
        Log.Error($"{GetType().Name} has had no signal from its timeline.");
        Requester.Complete();
    }

    public void OnCompleteSignalReceive() => Requester.Complete();
}

/// <summary>The controller of a step that opens a routed screen, and ends on the event that this screen raises.</summary>
public abstract class CompleteEventController<T> : SingleScopeController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    public required ScriptableEvent CompleteEvent { get; init; }

    protected override void OnEnable() => CompleteEvent.RaiseEvent += OnCompleteEvent;

    public void Congratulate() => Requester.Congratulate();

    // The event also comes when the player has opened the screen by hand, so it counts only while the step is running.
    private void OnCompleteEvent(object? sender, EventArgs arguments)
    {
        if (Requester.IsRunning)
            Requester.Complete();
    }

    protected override void OnDisable() => CompleteEvent.RaiseEvent -= OnCompleteEvent;
}

/// <summary>The controller of a step whose icon leaves the home screen while it plays, and pops back in at its end.</summary>
public abstract class SingleScopeEffectController<T> : SingleScopeController<T> where T : class
{
    private const float PopSeconds = 0.5f;
    private const float EffectTime = 0.25f;
    private const float HideSeconds = 0.1f;

    private readonly SerialSlot _subscription = new();

    public required Image Image { get; set; }

    public required Node Effect { get; set; }

    protected override void OnEnable() => _subscription.Current ??= SubscribeOpenShow();

    protected abstract IDisposable SubscribeOpenShow();

    protected void HideIcon()
    {
        Image.FadeTo(0, HideSeconds);
        Image.Node.LocalScale = Vector3.Zero;
    }

    public void OnCompleteSignalReceive() => Tweens.Sequence()
        .Append(Image.FadeTo(1, PopSeconds)).Join(Image.Node.ScaleTo(1, PopSeconds))
        .AppendCallback(OnComplete)
        .InsertCallback(EffectTime, () => Effect.SetActive(true))
        .Link(Node);

    protected abstract void OnComplete();

    protected override void OnDisable() => _subscription.Clear();
}
