using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>The screen dims, the removed items rise into the light, vanish behind the saucer and leave with it.</summary>
public sealed class UFOAnimationBuilder(UFOEnvironment environment, IReadOnlyList<Node> items) : IAnimationBuilder
{
    private const float MaskDuration = 0.5f;
    private const float LiftTime = 0.716f, LiftSpread = 0.2f, LiftDuration = 0.2f, LiftHeight = 1;
    private const float VibrationDelay = 0.09f;
    private const float HighLightDuration = 0.4f;
    private const float CollectSpread = 0.5f, CollectDuration = 0.3f, CollectedScale = 0.45f;
    private const float BrightenTime = 2.617f;

    private readonly HighLightController _highLight = environment.Node.Require<HighLightController>();
    private readonly RenderingLayerMaskController _rim = environment.Node.Require<RenderingLayerMaskController>();
    private readonly Node? _sourceParent = items.FirstOrDefault()?.Parent;

    private IEnumerable<Node> Items => items.Where(item => item.Alive());

    public Tween Build() => Tweens.Sequence()
        .WhenStarted(() => ShowSaucer(true))
        .Append(_highLight.ShowMask(MaskDuration))
        .InsertCallback(LiftTime, Grab)
        .Insert(LiftTime, DoGameObjectsUp())
        .Insert(LiftTime, _highLight.ShowHighLight(HighLightDuration))
        .InsertCallback(LiftTime + VibrationDelay, () => environment.OneShotVibrationChannel?.Raise())
        .Insert(LiftTime + HighLightDuration, DoGameObjectsRemove())
        .Insert(BrightenTime, _highLight.HideMask(MaskDuration))
        .WhenCompleted(OnAnimationComplete);

    private void ShowSaucer(bool isShown)
    {
        if (environment.Alive())
            environment.UFO.SetActive(isShown);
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
        _rim.Set(item);
        _highLight.SetHighLight(item);
    }

    /// <summary>The items shrink on the way, or they would stick out from behind the flat disc.</summary>
    private Sequence DoGameObjectsRemove()
    {
        var collect = Tweens.Sequence();
        foreach (var item in Items)
        {
            var start = Rng.Float(0, CollectSpread);
            collect.Insert(start, item.LocalMoveTo(Vector3.Zero, CollectDuration).Ease(Ease.InOutQuad));
            collect.Insert(start, item.ScaleTo(CollectedScale, CollectDuration).Ease(Ease.InBack));
        }

        return collect;
    }

    private void OnAnimationComplete()
    {
        if (!environment.Alive() || !_sourceParent.Alive())
            return;

        environment.UFO.SetActive(false);
        SetGameObjectsParent(_sourceParent);
        foreach (var item in Items)
            _rim.UnSet(item);
    }
}
