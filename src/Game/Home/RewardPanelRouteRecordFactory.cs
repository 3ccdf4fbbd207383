/*
 * Builds the reward panel's route and, in its guard, prepares everything the panel will show and
 * grant. Entering draws the rewards once, writes them to the route's query and closes over the
 * same arrays in three steps, which are then bound to the bonus command. Nothing reaches the
 * player's items until a step runs and commits.
 */
using System.Collections.Specialized;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using static Vantrel.Game.Model.Profile.Items;

namespace Vantrel.Game.Home;

/// <summary>
/// Makes the route of the reward panel, whose guard draws a chest's rewards and binds the three steps that grant them.
/// Nothing in the game opens that panel.
/// </summary>
public sealed class RewardPanelRouteRecordFactory(IStorable<Player> playerStorage, ScriptableCommand bonusRewardsCommand) : IDisposable
{
    private const int MostProps = 2;
    private const int AllPropsLevel = 30;
    private const int LeastGold = 5;
    private const int MostGold = 20;
    private const int BonusGold = 9;
    /// <summary>
    /// Must cover the step numbers passed to Offer, 1 to 3.
    /// </summary>
    private const int Steps = 3;

    private readonly SerialSlot _steps = new();

    public RouteRecord Create() => new("/RewardPanel/:ChestName", beforeEnter: BeforeRewardPanelEnter);

    private Navigation BeforeRewardPanelEnter(RouteLocation to, RouteLocation from)
    {
        var chestName = to.Params["ChestName"];
        var chest = ChestOf(chestName);
        // Refuses entry before anything is drawn, written to the query or bound.
        if (!chest.CanUnlock)
            return false;

        Reward[] props = [.. RandomReward(MostProps, AllPropsLevel)];
        var steps = new FrequencyInterception(Steps) { Name = "Rewards" }.AddTo(_steps);
        // Subscribed ahead of the step 1 grant, which holds the commit.
        steps.SubscribeOn(1, () => chest.Unlock());
        Offer(1, "Reward", "RewardList", "Open", [.. props, Reward.CreateGold(Rng.Int(LeastGold, MostGold))]);
        // With props A and B, the first bonus repeats A and the second, through ^1, repeats B. An
        // empty array would throw at the index.
        Offer(2, "FirstBonus", "FirstBonus", "FirstBonus", Bonus(props, 0));
        Offer(3, "SecondBonus", "SecondBonus", "SecondBonus", Bonus(props, ^1));
        bonusRewardsCommand.Bind(steps);
        return true;

        void Offer(int step, string key, string listName, string stepName, Reward[] rewards)
        {
            Describe(to.Query, key, listName, rewards);
            steps.SubscribeOn(step, () => Grant(rewards, chestName, stepName));
        }
    }

    /// <summary>
    /// Any other name, null included, throws instead of refusing entry.
    /// </summary>
    private Chest ChestOf(string? chestName) => chestName switch
    {
        "LevelChest" => playerStorage.Data.LevelChest,
        "StarChest" => playerStorage.Data.StarChestProgress,
        _ => throw new ArgumentOutOfRangeException(nameof(chestName), chestName, "It is neither LevelChest nor StarChest."),
    };

    /// <summary>Gold and one prop. If the chest has two props, each bonus repeats one; if it has one, both give its counterpart.</summary>
    private static Reward[] Bonus(Reward[] props, Index share) =>
        [Reward.CreateGold(BonusGold), new(props is [var only] ? GetAnotherItem(only.ItemName) ?? "" : props[share].ItemName, 1)];

    private static void Describe(NameValueCollection query, string key, string listName, Reward[] rewards)
    {
        foreach (var reward in rewards)
        {
            // Add appends under an existing key, so two props and the gold give three values each
            // under RewardItem and RewardValue, paired by position.
            query.Add(key + "Item", reward.ItemName);
            query.Add(key + "Value", $"{reward.Count}");
            Logger.Log($"{listName} : {reward}");
        }
    }

    private void Grant(Reward[] rewards, string? chestName, string stepName)
    {
        AddItems(rewards);
        // Commits after all items are added, so one save covers the whole step.
        playerStorage.Commit();
        TrackerMixin.TrackGetRewards(rewards, chestName);
        Logger.Log($"{stepName} Add");
    }

    private void AddItems(Reward[] rewards)
    {
        foreach (var (itemName, count) in rewards)
            playerStorage.Data.AddItem(itemName, count);
    }

    public void Dispose() => _steps.Dispose();
}
