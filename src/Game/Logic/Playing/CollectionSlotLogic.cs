using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Gives the slot bar its extra place, and takes it away again for a retry.</summary>
public sealed class CollectionSlotLogic : GameLogic, IGameReset
{
    protected override void Join(IGame game) => game.On<BoxAdderMessage>(OnBoxAdder);

    /// <summary>The capacity is set, not raised: there is only one extra place, however often it is granted.</summary>
    private void OnBoxAdder(BoxAdderMessage message) => SetCapacity(SlotCapacity.WithExtraSlot);

    public void OnReset() => SetCapacity(SlotCapacity.Standard);

    private void SetCapacity(int capacity) => (Game?.CollectionSlot as ICapacityChangeable)?.Capacity = capacity;
}
