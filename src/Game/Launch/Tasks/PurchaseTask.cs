using Vantrel.Game.Ads;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Connects the shop to the player's inventory. The first screen waits for the catalogue, never for the store.</summary>
public sealed class PurchaseTask : ILoadingTask
{
    private static Store Store => Director.Instance.Store;

    /// <summary>
    /// Awaited before the catalogue is read, because that happens only once and its amounts depend on an experiment's group.
    /// </summary>
    public Task GroupsKnown { get; init; } = Task.CompletedTask;

    public async Task Execute(IProgress<float> progress)
    {
        PurchaseClient.DistributeChannel += Distribute;
        PurchaseClient.ConsumeGoldChannel += ConsumeGold;
        PurchaseClient.Restoring.Bind(bundle => PigBankManager.Default.OnPurchaseRestoring(bundle));
        await GroupsKnown;
        await PurchaseClient.Initialize();
        progress.Report(0.8f);
        await Wait.NextFrame();

        PurchaseClient.FetchPurchases();
        progress.Report(1);
    }

    /// <summary>Grants a bundle's goods and saves. After a line that fails, only lives and the removal of ads are still granted.</summary>
    public static bool Distribute(IReadOnlyList<Goods> goods, string bundleId)
    {
        var ok = true;
        var anyProp = false;
        var single = goods.Count == 1;
        foreach (var line in goods)
        {
            if (line.Things == Things.UnlimitedPower)
                GrantUnlimitedLives(line.Amount);
            else if (line.Things == Things.RemoveAds)
                RemoveAds();
            else if (line.Things == Things.Gold)
                ok = ok && GrantGold(line.Amount, bundleId, single);
            else
                anyProp |= ok = ok && GrantProp(line, single);
        }

        if (anyProp)
            Exp16DataTool.Instance.RecordPropActivelyObtain(Tracker.CurrentLevel(), SceneForGetPropsAndGold.iapBundle);
        Store.CommitPlayer();
        Director.Instance.SyncData();
        return ok;
    }

    private static void GrantUnlimitedLives(int minutes)
    {
        PowerManager.Instance.AddUnlimitedDuration(minutes * PowerManager.SecondsPerMinute);
        TrackEventTask.SendLifeUnlimitedEvent(minutes);
    }

    private static void RemoveAds()
    {
        Advertiser.Instance.HideBanner();
        AdvertiserRemover.RemoveAdsMarked();
        RemoveAdsMessage.Default.Publish();
    }

    private static bool GrantGold(int amount, string bundleId, bool single)
    {
        var added = Store.Player.AddItem(ItemNames.GoldCoins, amount);
        if (added)
            TrackEventTask.SendCoinGetEvent(bundleId, single, amount);
        return added;
    }

    private static bool GrantProp(Goods line, bool single)
    {
        if (line.Things.ItemName() is not { } item || !Store.Player.AddItem(item, line.Amount))
            return false;
        TrackEventTask.SendToolGetEvent(
            single, line.Amount, ReactStore.Store.Instance.Player.MatchProps(item), TrackerMixin.ToolNameOf(item)!.Value);
        return true;
    }

    /// <summary>
    /// Pays, or changes nothing when there is too little gold. The caller saves, so that the payment is never on the disk before what it buys.
    /// </summary>
    public static bool ConsumeGold(int count)
    {
        if (!Store.Player.ConsumeItem(ItemNames.GoldCoins, count))
            return false;
        Director.Instance.SyncData(ItemNames.GoldCoins);
        return true;
    }
}

/// <summary>The analytics events for the goods of a bundle. They are sent before the shown counts include the grant.</summary>
public static class TrackEventTask
{
    public static void SendCoinGetEvent(string bundleId, bool single, int amount)
    {
        var scene = bundleId switch
        {
            "58" => SceneForGetPropsAndGold.piggyBank,
            "2" => SceneForGetPropsAndGold.shopFree,
            "3" => SceneForGetPropsAndGold.ad,
            _ => SceneOf(single),
        };
        TrackerMixin.SendCoinGetEvent(amount, scene, amount + ReactStore.Store.Instance.Player.Gold.Count.Value);
    }

    public static void SendToolGetEvent(bool single, int amount, ICountable countable, NameForProps nameForProps) => Tracker.SendEvent(
        "tool_get", Tracker.CurrentLevelId, ("scene", SceneOf(single).ToString()), ("current", amount + countable.Count.Value),
        ("tool_name", nameForProps.ToString()), ("amount", amount));

    public static void SendLifeUnlimitedEvent(int minutes) =>
        Tracker.SendEvent("life_unlimited", Tracker.CurrentLevelId, ("scene", nameof(SceneForPower.iapBundle)), ("time", minutes));

    private static SceneForGetPropsAndGold SceneOf(bool single) =>
        single ? SceneForGetPropsAndGold.iapCoin : SceneForGetPropsAndGold.iapBundle;
}
