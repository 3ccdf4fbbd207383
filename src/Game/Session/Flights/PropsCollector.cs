using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Lives;

namespace Vantrel.Game.Session.Flights;

/// <summary>Shows granted props flying to the play button. Props that are granted together start a moment apart.</summary>
public sealed class PropsCollector : Controller
{
    private const float Stagger = 0.1f;
    private const string Power = "Power";

    private float _collectDelay;

    public View? View { get; set; }

    public required SharedParticlePool StarParticlePool { get; set; }

    public int StarParticleScale { get; set; } = 150;

    public required PropsCollect PropsCollect { get; set; }

    /// <summary>Raised at the end of each flight.</summary>
    public GameEvent CompleteEvent { get; } = new();

    public bool IsNotWorking => _collectDelay <= 0;

    protected override IDisposable AddHandler() => AsyncBroker.Default.Subscribe<AddPropsAsync>(Collect);

    private Task Collect(AddPropsAsync message)
    {
        var flight = PropsCollect.DoCollect(message.Distribution, message.SizeDelta, (_, name) => OnLanded(name))
            .Delay(_collectDelay)
            .Link(Node, LinkMode.KillOnDisable)
            .WhenCompleted(() => _collectDelay = 0)
            .WhenCompleted(RaiseCompleteEvent);
        _collectDelay += Stagger;
        return flight.OnCompleteAsObservable().WaitAsync();
    }

    private void OnLanded(string name)
    {
        StarParticlePool.PlayOneShot(PropsCollect.Target.Position, StarParticleScale);
        Sounder.Play("item-claim");

        // Race prizes were taken off the shown count and chest prizes were not, so the count is copied rather than added.
        if (ReactStore.Props.Names.Contains(name))
            Director.Instance.SyncData(name);
        else if (name == Power)
            PowerManager.Instance.SyncUnlimitedDuration();
    }

    public void RaiseCompleteEvent() => CompleteEvent.Invoke();

    public static void AddPlayerProps(int count, string name) => ReactStore.Store.Instance.Player.AddProps(name, count);
}

/// <summary>Builds the flights of a prop's icon to its button.</summary>
public sealed class PropsCollect
{
    private const float LegSeconds = 0.3f;
    private const float PulseSeconds = 0.15f;
    private const float Swerve = 100;
    private const float HopHeight = 1.5f;
    private const float GlowWidth = 8;
    private const float GlowSeconds = 0.5f;
    private const float TipHeight = 0.5f;
    private const float TipRise = 1;

    /// <summary>Where the flying icons and the tips are made.</summary>
    public required Node Parent { get; init; }

    public required Node Target { get; init; }

    /// <summary>The icon's size at the end of a jump.</summary>
    public Vector2 EndSizeDelta { get; init; }

    /// <summary>The tip that shows the gained count: a group with one image and one text below it.</summary>
    public AssetRef<Template> TipTemplate { get; init; } = CoreAssets.PropsTip;

    /// <summary>The icon swerves up and right, flies to the target and presses it in.</summary>
    public Sequence DoCollect(Distribution distribution, Vector2 sizeDelta, Action<int, string> addCount)
    {
        var icon = MakeIcon(distribution.Name, distribution.SourcePosition, sizeDelta);
        var animator = Target.Get<StatePlayer>();
        animator?.Enabled = false;
        return Tweens.Sequence()
            .Append(icon.Rect.AnchoredMoveTo(icon.Rect.AnchoredPosition + new Vector2(Swerve), LegSeconds))
            .Append(icon.Node.MoveTo(Target.Position, LegSeconds))
            .AppendCallback(() => Land(icon, () => addCount(distribution.Count, distribution.Name)))
            .Append(Target.ScaleTo(0.9f, PulseSeconds)).Append(Target.ScaleTo(1, PulseSeconds))
            .WhenKilled(() => animator?.Enabled = true)
            .WhenKilled(icon.Node.Destroy);
    }

    /// <summary>
    /// The icon hops up with a growing glow and drops onto the target, above which a tip rises.
    /// The shown count is set to the profile's when the icon lands, or when the flight is cut short.
    /// </summary>
    public Sequence DoJumpCollect(string propName, Vector3 sourcePosition, Vector2 sizeDelta, int propCount, Action landed)
    {
        var icon = MakeIcon(propName, sourcePosition, sizeDelta);
        var tip = MakeTip(icon.Sprite, propCount);
        return Tweens.Sequence()
            .Append(icon.Node.MoveTo(sourcePosition + HopHeight * Vector3.UnitY, LegSeconds))
            .Append(icon.Node.MoveTo(Target.Position, LegSeconds))
            .Join(icon.Node.ScaleTo(new Vector3(EndSizeDelta / sizeDelta, 0), LegSeconds))
            .AppendCallback(ShowCount).AppendCallback(() => Land(icon, landed))
            .Append(Target.ScaleTo(1.2f, PulseSeconds).Loops(2, LoopKind.Yoyo))
            .Join(tip.Node.MoveYTo(tip.Node.Position.Y + TipRise, 0.7f))
            .Join(tip.FadeTo(1, 0.2f)).Join(tip.FadeTo(0, 0.2f).Delay(0.3f))
            .Insert(0, Tweens.To(0, GlowWidth, GlowSeconds, width => icon.Glow = new Glow(width, Color.White.WithAlpha(0.5f))))
            .WhenKilled(ShowCount).WhenKilled(icon.Node.Destroy).WhenKilled(tip.Node.Destroy);

        void ShowCount() => Director.Instance.SyncData(propName);
    }

    private Image MakeIcon(string propName, Vector3 position, Vector2 size)
    {
        var icon = new Node(propName, Parent).Add(new Image { Sprite = Assets.Require<Sprite>(ItemNames.IconOf(propName)) });
        icon.Rect.Size = size;
        icon.Node.Position = position;
        return icon;
    }

    private Group MakeTip(Sprite? sprite, int count)
    {
        var tip = TipTemplate.Get().Instantiate(Parent, active: false);
        tip.GetBelow<Text>()!.Value = $"+{count}";
        tip.GetBelow<Image>()!.Sprite = sprite;
        tip.SetActive(true);
        tip.Position = Target.Position + TipHeight * Vector3.UnitY;
        var group = tip.Require<Group>();
        group.Alpha = 0;
        return group;
    }

    private static void Land(Image icon, Action landed)
    {
        icon.Node.SetActive(false);
        landed();
    }
}
