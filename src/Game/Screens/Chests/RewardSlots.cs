using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Screens.Chests;

/// <summary>The rewards of a chest in a row of two or three, and the totals that they stand for.</summary>
public sealed class RewardSlots
{
    private const float DebutStagger = 0.175f;
    private const float MoveSeconds = 0.1f;

    private readonly OrderedDictionary<string, int> _finalRewards = [];
    private readonly Dictionary<string, RewardItem> _rewardItems = [];
    private int _rewardCount;
    private bool _isThirdWaiting;

    public required IReadOnlyList<RewardItem> RewardItems2 { get; init; }

    public required IReadOnlyList<RewardItem> RewardItems3 { get; init; }

    public void Fill(IReadOnlyList<(string Item, int Value)> rewards)
    {
        _rewardCount = Math.Clamp(rewards.Count, 2, 3);
        foreach (var (index, (item, value)) in rewards.Take(_rewardCount).Index())
        {
            AddFinalReward(item, value);
            SetRewardItem(GetRewardItem(index, _rewardCount), item, value);
        }
    }

    private void AddFinalReward(string item, int count) => _finalRewards[item] = _finalRewards.GetValueOrDefault(item) + Math.Max(0, count);

    private RewardItem GetRewardItem(int index, int count) => count switch
    {
        2 => RewardItems2[index],
        3 => RewardItems3[index],
        _ => throw new ArgumentOutOfRangeException(nameof(count), count, "A chest shows two or three rewards."),
    };

    private void SetRewardItem(RewardItem slot, string item, int count)
    {
        _rewardItems[item] = slot;
        slot.SetSprite(Assets.Load<Sprite>("Icons/" + item));
        slot.SetValue(Math.Max(0, count));
    }

    /// <summary>Readies the third slot for the bonus's item. One that already has a slot counts up there instead.</summary>
    public void LoadAnotherReward(IEnumerable<(string Item, int Value)> firstBonus)
    {
        if (_rewardCount == 3 || firstBonus.FirstOrDefault(reward => !_rewardItems.ContainsKey(reward.Item)) is not ({ } item, var value))
            return;
        SetRewardItem(RewardItems3[2], item, value);
        _isThirdWaiting = true;
    }

    public Sequence Debut()
    {
        var sequence = Tweens.Sequence();
        for (var index = 0; index < _rewardCount; index++)
            sequence.Insert(index * DebutStagger, GetRewardItem(index, _rewardCount).Debut());
        return sequence;
    }

    public void AddBonus(IEnumerable<(string Item, int Value)> bonus)
    {
        if (_isThirdWaiting)
            DoChangeRewardLayout().Link(RewardItems3[2].Root);
        _isThirdWaiting = false;
        foreach (var (item, value) in bonus)
        {
            if (_rewardItems.TryGetValue(item, out var slot) && _finalRewards.TryGetValue(item, out var total))
                slot.DoValueChange(total, total + value).Link(slot.Root);
            AddFinalReward(item, value);
        }
    }

    private Sequence DoChangeRewardLayout() => Tweens.Sequence()
        .Insert(0, RewardItems2[0].DoMove(RewardItems3[0], MoveSeconds))
        .Insert(MoveSeconds / 2, RewardItems2[1].DoMove(RewardItems3[1], MoveSeconds))
        .Insert(MoveSeconds, RewardItems3[2].Debut());

    public void SendToCounters()
    {
        foreach (var (item, total) in _finalRewards)
        {
            var slot = _rewardItems.GetValueOrDefault(item, RewardItems3[1]);
            var isGold = item == ItemNames.GoldCoins;
            var grant = new Distribution(isGold ? Distribution.Gold : item, total, slot.Position);
            Log.Info(isGold ? "Send GoldCoins" : "Send Props");
            AsyncMessage flight = isGold ? new AddPointsAsync(grant) : new AddPropsAsync(grant, slot.RectSizeDelta);
            flight.PublishAsync().Detach();
        }
    }
}
