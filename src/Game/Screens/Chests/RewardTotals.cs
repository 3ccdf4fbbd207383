using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets.Boosters;

namespace Vantrel.Game.Screens.Chests;

/// <summary>What a chest has given so far, by item, and the slot in which each item is shown.</summary>
public sealed class RewardTotals
{
    /// <summary>The seconds between the appearances of two rewards.</summary>
    private const float DebutStagger = 0.175f;

    private readonly OrderedDictionary<string, int> _finalRewards = [];
    private readonly Dictionary<string, RewardItem> _rewardItems = [];

    public static Sequence Debut(IEnumerable<RewardItem> slots) =>
        slots.Index().Aggregate(Tweens.Sequence(), (sequence, slot) => sequence.Insert(slot.Index * DebutStagger, slot.Item.Debut()));

    public bool HasSlot(string item) => _rewardItems.ContainsKey(item);

    public void SetRewardItem(RewardItem slot, string item, int count)
    {
        _rewardItems[item] = slot;
        slot.SetSprite(Assets.Load<Sprite>(ItemNames.IconOf(item)));
        slot.SetValue(Math.Max(0, count));
    }

    public void AddFinalReward(string item, int count) => _finalRewards[item] = _finalRewards.GetValueOrDefault(item) + Math.Max(0, count);

    /// <summary>Adds a bonus to the totals. Where an item already had a total, its slot counts up to the new one.</summary>
    public void AddBonus(IEnumerable<(string Item, int Value)> bonus)
    {
        foreach (var (item, value) in bonus)
        {
            if (_rewardItems.TryGetValue(item, out var slot) && _finalRewards.TryGetValue(item, out var total))
                slot.DoValueChange(total, total + value).Link(slot.Root);
            AddFinalReward(item, value);
        }
    }

    /// <summary>Flies each total to its counter, and ends when all have landed. An item without a slot starts from the spare one.</summary>
    public Task SendToCounters(RewardItem spareSlot)
    {
        var flights = _finalRewards.Select(total => Send(total.Key, total.Value, _rewardItems.GetValueOrDefault(total.Key, spareSlot)));
        return Task.WhenAll([.. flights]);
    }

    private static Task Send(string item, int total, RewardItem slot)
    {
        var isGold = item == ItemNames.GoldCoins;
        var grant = new Distribution(isGold ? Distribution.Gold : item, total, slot.Position);
        Log.Info(isGold ? "Send GoldCoins" : "Send Props");
        AsyncMessage flight = isGold ? new AddPointsAsync(grant) : new AddPropsAsync(grant, slot.RectSizeDelta);
        return flight.PublishAsync();
    }
}
