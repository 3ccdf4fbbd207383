/*
 * Sets up the home scene around one router. Init builds the routes and queues logic, LoadRootView
 * refreshes the shown player data and pushes "/Home", and OnSceneStart runs the queue and begins
 * listening for added props. The guards on the booster and shortage routes prepare purchases just
 * before their dialogs open and bind them to the shared commands. Disposables are held by
 * lifetime: the scene, one visit to the booster dialog, or one shortage dialog.
 */
using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.Hats;
using Vantrel.Game.Screens.LevelStart;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Home;

/// <summary>The root of the home scene: its routes, what their dialogs may buy, and the first view.</summary>
public sealed class HomeConnector : BaseConnector
{
    private readonly Bag _subscriptions = new();
    private readonly Bag _boosterOffers = new();
    private readonly SerialSlot _goldPurchase = new();
    /// <summary>
    /// Reads Director.PlayerMixin during construction, so that must be available before this
    /// component is created.
    /// </summary>
    private readonly HomeMixin _homeMixin = new(Director.PlayerMixin);

    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public required ScriptableCommand MagnetCommand { get; set; }

    public required ScriptableCommand StopwatchCommand { get; set; }

    public required ScriptableCommand GoldPurchaseCommand { get; set; }

    public required ScriptableCommand BonusRewardsCommand { get; set; }

    public required NickNameChannel NickNameChannel { get; set; }

    public MagicRaceController? MagicRaceController { get; set; }

    public RegisterQueue RegisterQueue { get; } = new();

    private int Level => Store.Player.MainGameLevel;

    /// <summary>
    /// Read from the store at each use, but the routes use it only in Init, so a level gained later
    /// changes no route until Init runs again.
    /// </summary>
    private bool HasWizardHat => Level >= UnlockLevels.WizardHat;

    protected override void Init()
    {
        var router = new OGUIRouter(Canvas, CreateRoutes());
        router.UseFrameTimeAnnotation(new ObjectFactory(ServiceProvider));
        if (HasWizardHat)
            router.AddRoute(WizardHatRoute.Path);
        // Must be assigned before the next line, which hands the Router property to the settings
        // logic.
        Router = router;
        RegisterQueue.AddLogic(new SettingsRouterLogic(Router, NickNameChannel, Store.StorablePlayer));
        MagicRaceController?.AddRegisterLogic(RegisterQueue);
    }

    private RouteRecord[] CreateRoutes() =>
    [
        "/Home",
        "/AdLoading",
        new(SelectBoosters.Path,
            HasWizardHat ? "Views/SelectBoosters/WizardHat" : "Views/SelectBoosters",
            beforeEnter: BeforeSelectBoostersEnter),
        new RewardPanelRouteRecordFactory(Store.StorablePlayer, BonusRewardsCommand).AddTo(_subscriptions).Create(),
        new("/PropsNotEnough/:Props", beforeEnter: BeforePropsNotEnoughEnter, beforeLeave: BeforePropsNotEnoughLeave),
        PowerPurchaseView.Path,
        .. ShopRoutes.All,
        new(RemoveADBundleController.Path, "Views/RemoveAdBundleDialog"),
        "/PigBankDialog",
        ComposeBundleView.Path,
        ChargingBundleView.Path,
        ComposeBundleView.RecallPath,
    ];

    /// <summary>
    /// Runs at each entry, so the level and the boosters on offer are current. An unlock level
    /// counts as reached when the player's level equals it.
    /// </summary>
    private Navigation BeforeSelectBoostersEnter(RouteLocation to, RouteLocation from)
    {
        to.Query["NextLevel"] = Level.ToString();
        // Drops the offers of the previous visit, which would otherwise pile up beside the new
        // ones.
        _boosterOffers.Clear();
        if (Level >= UnlockLevels.Magnet)
            OfferWhenEmpty(ItemNames.Magnet, MagnetCommand);
        if (Level >= UnlockLevels.Stopwatch)
            OfferWhenEmpty(ItemNames.Stopwatch, StopwatchCommand);
        return true;
    }

    /// <summary>
    /// The props live in _boosterOffers, so the next entry or the end of the scene disposes them.
    /// Binding the command last means that it gets props whose shortage is already handled.
    /// </summary>
    private void OfferWhenEmpty(string booster, ScriptableCommand command)
    {
        var props = _homeMixin.CreateEmptyProps(booster).AddTo(_boosterOffers);
        _homeMixin.SubscribeOnPropsNotEnough(props, Router);
        command.Bind(props);
    }

    /// <summary>
    /// The item comes from the path: "/PropsNotEnough/X" asks for X. One unit is sold at a time,
    /// and that 1 stands both in the query and in the purchase, so change them together.
    /// </summary>
    private Navigation BeforePropsNotEnoughEnter(RouteLocation to, RouteLocation from)
    {
        var props = to.Params["Props"]!;
        var price = PriceList.GetPrice(props);
        to.Query["Count"] = "1";
        to.Query["Price"] = price.ToString();
        // Without a purchase the entry is refused, and the dialog does not open.
        if (_homeMixin.CreateGoldPurchase(props, 1, price) is not { } purchase)
            return false;

        _homeMixin.SubscribeOnGoldPurchaseComplete(purchase.AddTo(_goldPurchase));
        GoldPurchaseCommand.Bind(purchase);
        return true;
    }

    private Navigation BeforePropsNotEnoughLeave(RouteLocation to, RouteLocation from)
    {
        // Ends the purchase with its dialog, so it does not outlast the visit.
        _goldPurchase.Clear();
        return true;
    }

    protected override void LoadRootView()
    {
        var player = Store.Player;
        Director.SyncData();
        UIStore.Player.WizardLevel = player.WizardHatLevel;
        UIStore.Player.SetMainLevel(Level);
        UIStore.ItemPatch.ApplyAll();

        // The class name is written in full because plain Router means this connector's property
        // here.
        var query = Core.Routing.Router.CreateQuery(("NextLevel", Level));
        Describe(query, "LevelChest", player.LevelChest);
        Describe(query, "StarChest", player.StarChestProgress);
        Router.Push(("/Home", query));
    }

    /// <summary>
    /// Writes three entries prefixed with the chest's name. For "StarChest" with an overflow of 3,
    /// 10 required and 1 to unlock, StarChestCount is "1" and StarChestProgressRate is "3/10".
    /// </summary>
    private static void Describe(NameValueCollection query, string name, Chest chest)
    {
        query[name + "Progress"] = $"{chest.Progress}";
        query[name + "Count"] = $"{chest.CanUnlockCount}";
        query[name + "ProgressRate"] = $"{chest.OverflowValue}/{chest.UnlockRequired}";
    }

    protected override void OnSceneStart()
    {
        // Runs the logic queued in Init, so anything to be included must be in the queue by now.
        RegisterQueue.Execute(_subscriptions);
        RegisterRevivePurchase().AddTo(_subscriptions);
    }

    private IDisposable RegisterRevivePurchase() => Broker.Default.Subscribe<AddPropMessage>(OnAddProp);

    private void OnAddProp(AddPropMessage message)
    {
        // Power is not stocked as an item. As a reward its count is in minutes, so 15 adds 15 × 60
        // = 900 seconds of unlimited play; when it is no reward, nothing is added.
        if (message.PropsName != ItemNames.Power)
            AddItem(message);
        else if (message.IsReward)
            PowerManager.Instance.AddUnlimitedDuration(message.Count * PowerManager.SecondsPerMinute);

        // Covers rewarded power as well as items; props that are not rewards go untracked here.
        if (message.IsReward)
            TrackerMixin.TrackItemReward(message.PropsName, message.Count, Tracker.ConvertChestName(message.From));
    }

    private void AddItem(AddPropMessage message)
    {
        // Each item is stored and committed, reward or not; only the refresh below depends on the
        // kind.
        Store.Player.AddItem(message.PropsName, message.Count);
        Store.CommitPlayer();

        // Gold is left out, because its count on screen is raised when the flying coins land.
        if (message is { IsReward: true, PropsName: not ItemNames.GoldCoins })
            Director.SyncData(message.PropsName);
    }

    /// <summary>
    /// Also ends offers and a purchase that are still open when the scene goes away.
    /// </summary>
    protected override void OnDestroy() => Disposable.Dispose(_subscriptions, _boosterOffers, _goldPurchase);
}
