using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Session;

/// <summary>The way to the player's inventory for scenes and logics: live counts, and the props and purchases that follow them.</summary>
public sealed class PlayerMixin(Store store)
{
    private readonly Dictionary<string, Item> _itemCache = [];
    private readonly Dictionary<string, Observable<int>[]> _watchItemCountCache = [];

    /// <summary>Null for a name that the inventory does not know.</summary>
    public Item? GetOrCreatItem(string itemName)
    {
        if (!_itemCache.TryGetValue(itemName, out var item) && (item = store.Player.QueryItem(itemName)) is not null)
            _itemCache[itemName] = item;
        return item;
    }

    /// <summary>The streams of the owned and of the free count, each compared once a frame. An unknown item has one empty stream.</summary>
    public Observable<int>[] WatchItemCount(string itemName)
    {
        if (_watchItemCountCache.TryGetValue(itemName, out var streams))
            return streams;
        return GetOrCreatItem(itemName) is { } item
            ? _watchItemCountCache[itemName] = [Frames.Watch(() => item.Count), Frames.Watch(() => item.FreeCount)]
            : [Observable.Empty<int>()];
    }

    public Observable<int> WatchGold() => WatchItemCount(ItemNames.GoldCoins)[0];

    public EmptyProps CreateEmptyProps(string name) => new(WatchItemCount(name)) { Name = name };

    /// <summary>Offers the prop whenever it is pressed while the player owns none; free uses do not count here.</summary>
    public IDisposable SubscribeOnPropsNotEnough(IProps props, IRouter router) => props.Subscribe(() =>
    {
        if (props.Count.Value <= 0)
            router.Push(NotEnoughPath(props));
    });

    internal static string NotEnoughPath(IProps props) => "PropsNotEnough/" + props.Name;

    /// <summary>Null for a name that the inventory does not know.</summary>
    public GoldPurchase? CreateGoldPurchase(string name, int count, int price) =>
        GetOrCreatItem(name) is { } item ? new GoldPurchase(item.Definition, WatchGold(), count, price) : null;

    public IDisposable SubscribeOnGoldPurchaseComplete(GoldPurchase goldPurchase) =>
        SubscribeOnGoldPurchaseComplete(goldPurchase, store.Commit);

    /// <summary>Whether the payment succeeded is not checked, because the purchase cannot run without enough gold.</summary>
    internal IDisposable SubscribeOnGoldPurchaseComplete(GoldPurchase purchase, Action commit) => purchase.Subscribe(() =>
    {
        store.Player.ConsumeItem(ItemNames.GoldCoins, purchase.TargetPrice);
        store.Player.AddItem(purchase.Name, purchase.PurchaseQuantity);
        commit();
        TrackerMixin.SendToolGetEvent(purchase.PurchaseQuantity, purchase.Name, SceneForGetPropsAndGold.gold);
    });

    /// <summary>Takes the chosen boosters from the stock. True when any was chosen, whether or not the player had it.</summary>
    public static bool ConsumeBooster(Player player, BoosterUsage boosterUsage)
    {
        foreach (var item in boosterUsage.Items)
            player.ConsumeItem(item, 1);
        return boosterUsage.Items.Any();
    }

    /// <summary>Gives back what <see cref="ConsumeBooster"/> has taken.</summary>
    public static void ReturnBooster(Player player, BoosterUsage boosterUsage)
    {
        foreach (var item in boosterUsage.Items)
            player.AddItem(item, 1);
    }
}

/// <summary>The part of the player's inventory that the home scene uses.</summary>
public sealed class HomeMixin(PlayerMixin playerMixin)
{
    public EmptyProps CreateEmptyProps(string name) => playerMixin.CreateEmptyProps(name);

    public IDisposable SubscribeOnPropsNotEnough(IProps props, IRouter router) => playerMixin.SubscribeOnPropsNotEnough(props, router);

    public GoldPurchase? CreateGoldPurchase(string name, int count, int price) => playerMixin.CreateGoldPurchase(name, count, price);

    public IDisposable SubscribeOnGoldPurchaseComplete(GoldPurchase goldPurchase) =>
        playerMixin.SubscribeOnGoldPurchaseComplete(goldPurchase);
}
