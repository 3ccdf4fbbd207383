/*
 * Waits after an insert that brings about a merge until the landing, then has the attacher follow
 * each merged item with a pooled light.
 */
using Vantrel.Game.LevelScene.Pooling;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Collecting;

/// <summary>Lights the items of a merge from behind while they close in.</summary>
public sealed class MergeBackLightController : CollectBehaviour
{
    public required TransformAttacher BackLightAttacher { get; set; }
    public CameraPair CameraPair { get; set; } = CameraPair.OfScene;

    /// <summary>
    /// Set before the first Attach, since the lights lie on a canvas and would otherwise take world
    /// positions unconverted.
    /// </summary>
    protected override void OnCreate() => BackLightAttacher.PositionConversion = CameraPair.WorldPositionToUI;

    protected override void OnCollectionInsertNext(Insert insert)
    {
        if (insert.MergeCollection is not { } merged)
            return;

        AfterLanding(() =>
        {
            foreach (var item in merged.OfType<Entity>())
                BackLightAttacher.Attach(item.Node);
        }).Detach();
    }
}
