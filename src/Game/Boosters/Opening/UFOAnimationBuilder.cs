using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>The screen dims, the removed items rise into the light, vanish behind the saucer and leave with it.</summary>
public sealed class UFOAnimationBuilder : IAnimationBuilder
{
    private const float MaskDuration = 0.5f;
    private const float LiftTime = 0.716f, LiftSpread = 0.2f, LiftDuration = 0.2f, LiftHeight = 1;
    private const float VibrationDelay = 0.09f;
    private const float HighLightDuration = 0.4f;
    private const float CollectSpread = 0.5f, CollectDuration = 0.3f, CollectedScale = 0.45f;
    private const float BrightenTime = 2.617f;

    private Node? _sourceParent;

    /// <summary>The saucer. It is destroyed if the scene ends in mid-show, and the remaining steps then do nothing.</summary>
    public required Node UFOTransform { get; init; }

    public required IReadOnlyCollection<Node> RemovedGameObjects { get; init; }

    /// <summary>The carrier on which the items hang while the saucer holds them.</summary>
    public required Node RemovedGameObjectsParent { get; init; }

    public required HighLightController HighLightController { get; init; }

    public required RenderingLayerMaskController RenderingLayerMaskController { get; init; }

    public OneShotVibrationChannel? UfoVibrationChannel { get; init; }

    private IEnumerable<Node> Items => RemovedGameObjects.Where(item => item.Alive());

    public Tween Build()
    {
        _sourceParent = GetRemovedGameObjectsSourceParent();
        return DoUFO();
    }

    /// <summary>Null when nothing could be removed; the saucer then flies empty.</summary>
    private Node? GetRemovedGameObjectsSourceParent() => Items.FirstOrDefault()?.Parent;

    private Sequence DoUFO() => Tweens.Sequence()
        .WhenStarted(OnAnimationStart)
        .Append(HighLightController.ShowMask(MaskDuration))
        .InsertCallback(LiftTime, Grab)
        .Insert(LiftTime, DoGameObjectsUp())
        .Insert(LiftTime, HighLightController.ShowHighLight(HighLightDuration))
        .InsertCallback(LiftTime + VibrationDelay, DoVibration)
        .Insert(LiftTime + HighLightDuration, DoGameObjectsRemove())
        .Insert(BrightenTime, HighLightController.HideMask(MaskDuration))
        .WhenCompleted(OnAnimationComplete);

    private void OnAnimationStart()
    {
        if (UFOTransform.Alive())
            UFOTransform.SetActive(true);
    }

    private void DoVibration()
    {
        if (UFOTransform.Alive())
            UfoVibrationChannel?.Raise();
    }

    private void Grab()
    {
        if (UFOTransform.Alive())
            SetGameObjectsParent(RemovedGameObjectsParent);
    }

    private void SetGameObjectsParent(Node? parent)
    {
        foreach (var item in Items)
            item.SetParent(parent, keepWorld: true);
    }

    /// <summary>On their way up the items shoulder the pile aside; after that they must not touch it.</summary>
    private Sequence DoGameObjectsUp()
    {
        var lift = Tweens.Sequence().WhenStarted(() => SetDetectCollisions(true)).WhenCompleted(() => SetDetectCollisions(false));
        foreach (var item in Items)
        {
            var start = Rng.Float(0, LiftSpread);
            lift.Insert(start, item.MoveYTo(item.Position.Y + LiftHeight, LiftDuration).WhenStarted(() => LightUp(item)));
        }
        return lift;
    }

    private void SetDetectCollisions(bool value)
    {
        foreach (var item in Items)
            item.Get<Body>()?.Collisions = value;
    }

    private void LightUp(Node item)
    {
        SetColorRim(item);
        SetHighLight(item);
    }

    private void SetColorRim(Node item) => RenderingLayerMaskController.Set(item);

    private void UnSetColorRim(Node item) => RenderingLayerMaskController.UnSet(item);

    private void SetHighLight(Node item) => HighLightController.SetHighLight(item);

    private Sequence DoGameObjectsRemove()
    {
        var collect = Tweens.Sequence();
        foreach (var item in Items)
            collect.Insert(Rng.Float(0, CollectSpread), DoMove(item));
        return collect;
    }

    /// <summary>The item shrinks on its way, or it would stick out from behind the flat disc.</summary>
    private static Sequence DoMove(Node item) => Tweens.Sequence()
        .Join(item.LocalMoveTo(Vector3.Zero, CollectDuration).Ease(Ease.InOutQuad))
        .Join(item.ScaleTo(CollectedScale, CollectDuration).Ease(Ease.InBack));

    private void OnAnimationComplete()
    {
        if (!UFOTransform.Alive())
            return;
        UFOTransform.SetActive(false);
        if (_sourceParent.Alive())
            SetGameObjectsParent(_sourceParent);
        foreach (var item in Items)
            UnSetColorRim(item);
    }
}
