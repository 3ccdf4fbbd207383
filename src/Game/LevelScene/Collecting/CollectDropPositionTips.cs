using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene.Pooling;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>Marks the well in which an item has landed.</summary>
public sealed class CollectDropPositionTips : CollectBehaviour
{
    public required TransformShooter TransformShooter { get; set; }
    public required FloatReference SlotObjectScale { get; set; }
    public CameraPair CameraPair { get; set; } = CameraPair.OfScene;

    protected override void OnCollectionInsertNext(Insert insert) => AfterLanding(() =>
    {
        // A restart or the broom may have taken it off its holder meanwhile.
        if (insert.Entity is ICollectable { IsCollectable: true } || insert.Entity.Node.Parent is not { } holder)
            return;
        TransformShooter.Node.LocalScale = new Vector3(SlotObjectScale.Value);
        TransformShooter.Shoot(CameraPair.WorldPositionToUI(holder.Position));
    }).Detach();
}
