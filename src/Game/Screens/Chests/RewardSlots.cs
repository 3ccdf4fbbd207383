using Vantrel.Game.Core.Widgets.Boosters;

namespace Vantrel.Game.Screens.Chests;

/// <summary>The rewards of a chest in a row of two or three, and the totals that they stand for. Nothing in the game uses it.</summary>
public sealed class RewardSlots
{
    private const float MoveSeconds = 0.1f;

    private readonly RewardTotals _totals = new();
    private int _rewardCount;
    private bool _isThirdWaiting;

    public required IReadOnlyList<RewardItem> RewardItems2 { get; init; }

    public required IReadOnlyList<RewardItem> RewardItems3 { get; init; }

    public void Fill(IReadOnlyList<(string Item, int Value)> rewards)
    {
        _rewardCount = Math.Clamp(rewards.Count, 2, 3);
        foreach (var (index, (item, value)) in rewards.Take(_rewardCount).Index())
        {
            _totals.AddFinalReward(item, value);
            _totals.SetRewardItem(GetRewardItem(index, _rewardCount), item, value);
        }
    }

    private RewardItem GetRewardItem(int index, int count) => count switch
    {
        2 => RewardItems2[index],
        3 => RewardItems3[index],
        _ => throw new ArgumentOutOfRangeException(nameof(count), count, "A chest shows two or three rewards."),
    };

    /// <summary>Prepares the third slot for the bonus's item. An item that is already shown needs none: its own slot counts up.</summary>
    public void LoadAnotherReward(IEnumerable<(string Item, int Value)> firstBonus)
    {
        if (_rewardCount == 3 || firstBonus.FirstOrDefault(reward => !_totals.HasSlot(reward.Item)) is not ({ } item, var value))
            return;
        _totals.SetRewardItem(RewardItems3[2], item, value);
        _isThirdWaiting = true;
    }

    public Sequence Debut() => RewardTotals.Debut(Enumerable.Range(0, _rewardCount).Select(index => GetRewardItem(index, _rewardCount)));

    public void AddBonus(IEnumerable<(string Item, int Value)> bonus)
    {
        if (_isThirdWaiting)
            DoChangeRewardLayout().Link(RewardItems3[2].Root);
        _isThirdWaiting = false;
        _totals.AddBonus(bonus);
    }

    private Sequence DoChangeRewardLayout() => Tweens.Sequence()
        .Insert(0, RewardItems2[0].DoMove(RewardItems3[0], MoveSeconds))
        .Insert(MoveSeconds / 2, RewardItems2[1].DoMove(RewardItems3[1], MoveSeconds))
        .Insert(MoveSeconds, RewardItems3[2].Debut());

    public void SendToCounters() => _totals.SendToCounters(spareSlot: RewardItems3[1]).Detach();
}
