/*
 * Hides a step's icon and brings it back, around an effect. A derived class subscribes to its
 * opening event in SubscribeOpenShow and can call HideIcon; OnCompleteSignalReceive then restores
 * the icon and ends in OnComplete. The subscription lasts while the component is enabled.
 */
namespace Vantrel.Game.Home.Flows;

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
        // The scale drops at once, without a tween, and gives the later ScaleTo(1) its start.
        Image.Node.LocalScale = Vector3.Zero;
    }

    /// <summary>
    /// Fade and scale run together for 0.5 s and OnComplete follows them. The effect is switched on
    /// at 0.25 s, halfway through the pop.
    /// </summary>
    public void OnCompleteSignalReceive() => Tweens.Sequence()
        .Append(Image.FadeTo(1, PopSeconds)).Join(Image.Node.ScaleTo(1, PopSeconds))
        .AppendCallback(OnComplete)
        .InsertCallback(EffectTime, () => Effect.SetActive(true))
        .Link(Node);

    protected abstract void OnComplete();

    protected override void OnDisable() => _subscription.Clear();
}
