namespace Vantrel.Game.Model.Entities;

/// <summary>
/// An ordinary item. It lies in the box, flies into the slot bar, and from there either merges and vanishes or is thrown back.
/// </summary>
public class NormalEntity : Entity, IClickable, ICollectable, IFocusable, IMatchable, IReturnable, IRemovable, IRotatable, IOptimizable
{
    /// <summary>The bit of a renderer's mask that draws an item on top of the slot bar.</summary>
    public const uint CollectedMask = 2;

    private const float FocusScale = 1.25f;
    private const float FocusDuration = 0.2f;
    private const float UnfocusDuration = 0.1f;
    private const float ReturnHeight = 3;
    private const float ReturnDuration = 0.5f;

    private Tween? _spinTween;
    private Tween? _collectTween;
    private Tween? _holderTween;
    private Tween? _matchTween;
    private Tween? _returnTween;
    private Tween? _scaleTween;
    private bool _isSizeOptimized;
    private bool _isRemovable = true;

    public NormalEntity(int identifier, Node node) : base(node)
    {
        Identifier = identifier;
        Body = node.Get<Body>();
        node.LocalScale = new Vector3(DefaultScale);
    }

    public int Identifier { get; }

    /// <summary>The scale in the box while nothing makes the item stand out.</summary>
    public float DefaultScale { get; private set; } = ModelOptimizationData.GetModelScale();

    public Vector3 CollectScale { get; set; } = Vector3.One;
    public Vector3 CollectRotation { get; set; }
    public Vector3 CenterOffset { get; set; }

    public bool IsCollectable { get; private set; } = true;
    public bool IsMatchable { get; private set; } = true;
    public virtual bool IsRemovable => _isRemovable;

    /// <summary>True while the item is in the slot bar.</summary>
    public bool IsReturnable { get; private set; }

    public float CollectDuration { get; private set; }
    public float RotateDuration { get; private set; }

    protected Body? Body { get; }

    private Node Holder => Node.Parent ?? Node;

    public void OnClick() { }

    public void SetDefaultScale(float scale) => DefaultScale = scale;

    public void SetModelSizeOptimize(bool isSizeOptimize) => _isSizeOptimized = isSizeOptimize;

    public virtual void OnFocus(bool hasFocus)
    {
        Node.Layer = hasFocus ? Layer.Outline : Layer.Default;
        _scaleTween?.Kill();

        // The magnifier can collect the item under the pointer; from then on the slot bar decides its size.
        if (IsReturnable)
            return;
        _scaleTween = hasFocus
            ? Node.ScaleTo(_isSizeOptimized ? DefaultScale * FocusScale : Math.Max(FocusScale, DefaultScale), FocusDuration)
            : Node.ScaleTo(DefaultScale, UnfocusDuration);
    }

    public Tween OnCollect(Vector3 position, float duration)
    {
        IsCollectable = false;
        _isRemovable = false;
        IsReturnable = true;
        CollectDuration = 0;
        Kill(_scaleTween, _collectTween, _returnTween);
        Body?.Collisions = false;
        SetFalling(false);
        SetCollectedLayer(true);

        // The different eases of the three axes bend the flight into an arc.
        return _collectTween = Tweens.Sequence()
            .Join(Node.LocalMoveXTo(position.X, duration).Ease(Ease.InSine))
            .Join(Node.LocalMoveYTo(position.Y, duration).Ease(Ease.Linear))
            .Join(Node.LocalMoveZTo(position.Z, duration).Ease(Ease.OutSine))
            .Ease(Ease.InOutQuad)
            .WhenUpdated(() => CollectDuration += Clock.Delta);
    }

    public void Move(Vector3 position, float duration)
    {
        _holderTween?.Kill();
        _holderTween = Holder.MoveTo(position, duration);
    }

    public Tween OnRotate(Node? transform, float duration, float gotoPosition)
    {
        _spinTween?.Kill();
        _spinTween = (transform ?? Node).RotateBy(new Vector3(0, 360, 0), duration)
            .Ease(Ease.Linear)
            .LoopForever(LoopKind.Incremental)
            .WhenUpdated(() => RotateDuration += Clock.Delta);
        RotateDuration = gotoPosition;
        if (gotoPosition > 0)
            _spinTween.Goto(gotoPosition);
        else
            _spinTween.Pause();
        return _spinTween;
    }

    public Tween OnMatch(Vector3 position, float duration, int index, int count)
    {
        IsMatchable = false;
        _matchTween?.Kill(complete: true);
        return _matchTween = Holder.MoveTo(position, duration).Ease(Ease.InBack).WhenCompleted(Destroy);
    }

    /// <summary>Only hides the item: a retry shows it again.</summary>
    public void Destroy() => Node.SetActive(false);

    public void OnReturn(Node objectContainer, float endValueZ)
    {
        LeaveBar();
        Node.SetParent(objectContainer, keepWorld: true);
        Node.LocalScale = new Vector3(DefaultScale);
        SetFalling(true);

        // It is drawn on top until it lands: it starts on the slot bar, and a full box may be piled higher than it flies.
        SetCollectedLayer(true, shadesPile: true);
        _returnTween = Node.MoveTo(Node.Position + new Vector3(0, ReturnHeight, endValueZ), ReturnDuration).WhenCompleted(DropIntoBox);
    }

    private void DropIntoBox()
    {
        SetCollectedLayer(false);
        Body?.Collisions = true;

        // Gravity has built up speed all through the flight, which the item must not take into the box.
        Body?.Velocity = Vector3.Zero;
        PlayBox.CheckModelLimit([this]);
    }

    public void OnRemove()
    {
        _isRemovable = IsCollectable = IsMatchable = false;
        _returnTween?.Kill();
        SetFalling(false);
    }

    public override void Reset()
    {
        OnFocus(false);
        LeaveBar();
        IsMatchable = true;
        DefaultScale = ModelOptimizationData.GetModelScale();
        Node.SetLocal(Vector3.Zero, Quaternion.Identity, new Vector3(DefaultScale));
        Body?.Collisions = true;
        Body?.Velocity = Vector3.Zero;
        Body?.Drag = 0;
        SetFalling(true);
    }

    private void LeaveBar()
    {
        SetCollectedLayer(false);
        IsCollectable = true;
        _isRemovable = true;
        IsReturnable = false;
        CollectDuration = RotateDuration = 0;
        StopTweens();
    }

    public void SetCollectedLayer(bool enable, bool shadesPile = false)
    {
        foreach (var part in Node.Children.Prepend(Node))
        {
            if (part.Get<MeshRenderer>() is not { } renderer)
                continue;
            renderer.RenderMask = enable ? renderer.RenderMask | CollectedMask : renderer.RenderMask & ~CollectedMask;
            renderer.ShadesPileWhenCollected = shadesPile;
        }
    }

    private void SetFalling(bool falls)
    {
        Body?.Kinematic = !falls;
        Body?.Gravity = falls;
    }

    protected override void OnDispose() => StopTweens();

    private void StopTweens()
    {
        Kill(_spinTween, _collectTween, _holderTween, _scaleTween, _returnTween);
        _matchTween?.Kill(complete: true);
    }

    private static void Kill(params ReadOnlySpan<Tween?> tweens)
    {
        foreach (var tween in tweens)
            tween?.Kill();
    }

    public override string ToString() => $"NormalEntity:{Identifier}";
}
