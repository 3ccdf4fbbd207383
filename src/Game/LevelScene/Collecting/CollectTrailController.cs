/*
 * Hands each inserted item's node to the attacher, which moves a pooled effect along with it until
 * AttachDuration is over.
 */
using Vantrel.Game.LevelScene.Pooling;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>Gives a flying item its trail.</summary>
public sealed class CollectTrailController : CollectBehaviour
{
    public required ParticleAttacher ParticleAttacher { get; set; }

    protected override void OnCollectionInsertNext(Insert insert) => ParticleAttacher.Attach(insert.Entity.Node);
}
