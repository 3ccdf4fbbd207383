using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>Turns an item round once on its way into the bar.</summary>
public sealed class CollectRotationController : CollectBehaviour
{
    public Vector3 RotateValue { get; set; } = new(0, 360, 0);
    public float RotateDuration { get; set; } = 0.3f;
    public Ease RotateEase { get; set; } = Ease.InOutQuad;

    protected override void OnCollectionInsertNext(Insert insert) =>
        insert.Entity.Node.LocalRotateFully(RotateValue, RotateDuration).Ease(RotateEase);
}
