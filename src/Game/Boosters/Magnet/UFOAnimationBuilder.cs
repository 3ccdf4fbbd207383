/*
 * Builds the saucer's show around items that already lie in the scene. Build notes their parent
 * and lays out the whole sequence. As it plays, Grab puts the items under the environment's own
 * parent, they rise and light up one by one, and then shrink towards that parent's origin. At the
 * end they go back to the noted parent without their rim light. Callbacks check that the
 * environment is still alive, as it may be destroyed during the show.
 */
using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>The screen dims, the removed items rise into the light, vanish behind the saucer and leave with it.</summary>
public sealed class UFOAnimationBuilder(UFOEnvironment environment, IReadOnlyList<Node> items) : IAnimationBuilder
{
    private const float MaskDuration = 0.5f;
    private const float LiftTime = 0.716f, LiftSpread = 0.2f, LiftDuration = 0.2f, LiftHeight = 1;
    private const float VibrationDelay = 0.09f;
    /// <summary>
    /// Equals LiftSpread + LiftDuration, so the last item has stopped rising when the collecting
    /// starts, at 0.716 + 0.4 = 1.116 seconds. With a longer lift, two tweens could move one item
    /// at once.
    /// </summary>
    private const float HighLightDuration = 0.4f;
    private const float CollectSpread = 0.5f, CollectDuration = 0.3f, CollectedScale = 0.45f;
    /// <summary>
    /// The last item is collected by 1.116 + 0.5 + 0.3 = 1.916 seconds, well before the screen
    /// brightens.
    /// </summary>
    private const float BrightenTime = 2.617f;

    private readonly HighLightController _highLight = environment.Node.Require<HighLightController>();
    private readonly RenderingLayerMaskController _rim = environment.Node.Require<RenderingLayerMaskController>();
    private Node? _sourceParent;

    /// <summary>
    /// Filtered anew at each enumeration, so an item destroyed during the show drops out of the
    /// later steps.
    /// </summary>
    private IEnumerable<Node> Items => items.Where(item => item.Alive());

    public Tween Build()
    {
        // Must be read before Grab changes the parents. The first living item's parent stands for
        // all, so the items are expected to share one.
        _sourceParent = GetRemovedGameObjectsSourceParent();
        return DoUFO();
    }

    /// <summary>None when nothing could be removed; the saucer then flies empty.</summary>
    private Node? GetRemovedGameObjectsSourceParent() => Items.FirstOrDefault()?.Parent;

    /// <summary>
    /// HideMask fades the lower mask, which ShowHighLight has been darkening, so it may start only
    /// after that tween has ended.
    /// </summary>
    private Sequence DoUFO() => Tweens.Sequence()
        .WhenStarted(OnAnimationStart)
        .Append(_highLight.ShowMask(MaskDuration))
        .InsertCallback(LiftTime, Grab)
        .Insert(LiftTime, DoGameObjectsUp())
        .Insert(LiftTime, _highLight.ShowHighLight(HighLightDuration))
        .InsertCallback(LiftTime + VibrationDelay, DoVibration)
        .Insert(LiftTime + HighLightDuration, DoGameObjectsRemove())
        .Insert(BrightenTime, _highLight.HideMask(MaskDuration))
        .WhenCompleted(OnAnimationComplete);

    private void OnAnimationStart()
    {
        if (environment.Alive())
            environment.UFO.SetActive(true);
    }

    private void DoVibration()
    {
        if (environment.Alive())
            environment.OneShotVibrationChannel?.Raise();
    }

    private void Grab()
    {
        if (environment.Alive())
            SetGameObjectsParent(environment.MovedGameObjectsParent);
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
        // The target height is worked out from the item's position during Build, not when the lift
        // starts. Each item lights up at its own random start, up to 0.2 seconds after Grab.
        foreach (var item in Items)
            lift.Insert(Rng.Float(0, LiftSpread), item.MoveYTo(item.Position.Y + LiftHeight, LiftDuration).WhenStarted(() => LightUp(item)));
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

    private void SetColorRim(Node item) => _rim.Set(item);

    private void UnSetColorRim(Node item) => _rim.UnSet(item);

    private void SetHighLight(Node item) => _highLight.SetHighLight(item);

    /// <summary>
    /// The moves aim at the local origin, which is the saucer's only because Grab has changed the
    /// parent by then.
    /// </summary>
    private Sequence DoGameObjectsRemove() => Items.Aggregate(Tweens.Sequence(), (collect, item) => collect.Insert(Rng.Float(0, CollectSpread), DoMove(item)));

    /// <summary>The item shrinks on its way, or it would stick out from behind the flat disc.</summary>
    private static Sequence DoMove(Node item) => Tweens.Sequence()
        .Join(item.LocalMoveTo(Vector3.Zero, CollectDuration).Ease(Ease.InOutQuad))
        .Join(item.ScaleTo(CollectedScale, CollectDuration).Ease(Ease.InBack));

    private void OnAnimationComplete()
    {
        if (!environment.Alive())
            return;
        environment.UFO.SetActive(false);
        // Without a living parent to return to, the items stay where Grab put them.
        if (_sourceParent.Alive())
            SetGameObjectsParent(_sourceParent);
        foreach (var item in Items)
            UnSetColorRim(item);
    }
}
