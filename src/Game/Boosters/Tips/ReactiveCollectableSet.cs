/*
 * Passes each set that CollectTipsLogic finds on to readers of Collectables, through the property
 * inherited from ReactiveChannel.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>The items of the latest hint.</summary>
public sealed class ReactiveCollectableSet : ReactiveChannel<IReadOnlyCollection<ICollectable>?>
{
    public Value<IReadOnlyCollection<ICollectable>?> Collectables => ReactiveProperty;
}
