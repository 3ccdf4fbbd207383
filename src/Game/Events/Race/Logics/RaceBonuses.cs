using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>
/// The two bonuses that ads can add to a prize. Each repeats a different one of the prize's props,
/// with some gold if the prize has any.
/// </summary>
internal sealed class RaceBonuses
{
    private const int BonusGold = 9;
    private const SceneForGetPropsAndGold Scene = SceneForGetPropsAndGold.magicRaceDouble;

    private readonly IStorable<Player> _storablePlayer;

    public RaceBonuses(IReadOnlyList<Items.Reward> rewards, IStorable<Player> storablePlayer)
    {
        _storablePlayer = storablePlayer;
        var props = rewards.Where(reward => reward.ItemName != ItemNames.GoldCoins).Shuffled();
        Items.Reward[] gold = props.Length < rewards.Count ? [Items.Reward.CreateGold(BonusGold)] : [];
        First = [.. gold, props[0]];
        Second = [.. gold, props[1]];
    }

    public IReadOnlyList<Items.Reward> First { get; }

    public IReadOnlyList<Items.Reward> Second { get; }

    /// <summary>Its first run is the opening of the chest, and grants nothing: the prize itself was granted at the winning level.</summary>
    public FrequencyInterception CreateCommand()
    {
        var command = new FrequencyInterception(maximumTimes: 3);
        command.SubscribeOn(2, () => Grant(First, "FirstBonus Add"));
        command.SubscribeOn(3, () => Grant(Second, "SecondBonus Add"));
        return command;
    }

    private void Grant(IReadOnlyList<Items.Reward> bonus, string logLine)
    {
        AddItems(bonus);
        _storablePlayer.Commit();
        TrackerMixin.TrackGetRewards(bonus, MagicRaceRewards.ChestName);
        Logger.Log(logLine);
    }

    private void AddItems(IReadOnlyList<Items.Reward> rewards)
    {
        var player = _storablePlayer.Data;
        foreach (var (name, count) in rewards)
        {
            player.AddItem(name, count);
            if (name == ItemNames.GoldCoins)
                TrackerMixin.SendCoinGetEvent(count, Scene, player.QueryItemCount(name));
            else
                TrackerMixin.SendToolGetEvent(count, name, Scene, player.QueryItemCount(name));
        }

        if (rewards.Any(reward => ReactStore.Props.Names.Contains(reward.ItemName)))
            Exp16DataTool.Instance.RecordPropActivelyObtain(Tracker.CurrentLevel(), Scene);
    }
}
