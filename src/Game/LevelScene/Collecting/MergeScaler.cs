using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>Gives the two outer items of a merge a quick pulse in size as they start towards the middle.</summary>
public sealed class MergeScaler : CollectBehaviour
{
    private readonly TweenContainer _punches = new();

    public Vector3 Punch { get; set; }
    public float ScaleDuration { get; set; }
    public Ease ScaleEase { get; set; } = Ease.InBack;

    protected override void OnCollectionInsertNext(Insert insert)
    {
        if (insert.MergeCollection is not { } merged)
            return;

        AfterLanding(() =>
        {
            _punches.Add(DoPunchScale(merged[0]));
            _punches.Add(DoPunchScale(merged[^1]));
        }).Detach();
    }

    /// <summary>Null for an item that a restart has put back into the box.</summary>
    public Tween? DoPunchScale(IMatchable item) => item is Entity entity and not ICollectable { IsCollectable: true }
        ? entity.Node.PunchScale(Punch, ScaleDuration).Ease(ScaleEase).Link(entity.Node, LinkMode.KillOnDisable)
        : null;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _punches.Dispose();
    }
}
