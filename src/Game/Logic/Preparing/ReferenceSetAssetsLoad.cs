/*
 * Makes an AssetsLoadLogic from a reference set, copying its entries at that moment, so later
 * changes to the set do not reach the logic.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Preparing;

public sealed class ReferenceSetAssetsLoad : ScriptableLogic
{
    public required GameObjectReferenceSet SceneObjectReferenceSet { get; set; }

    public override ILogic CreateLogic() => new AssetsLoadLogic([.. SceneObjectReferenceSet.Set]);
}
