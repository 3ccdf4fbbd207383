using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Screens.Playing;

/// <summary>Offers a prop or booster that the player has run out of: for gold, for an ad, or in a bundle.</summary>
public sealed class PropsNotEnough : RewardedAdView
{
    public const string StoreScene = "tools_mall_pv";

    private static readonly Dictionary<string, SceneForGetPropsAndGold> _goldScenes = new()
    {
        [ItemNames.Magnifier] = SceneForGetPropsAndGold.buyHint,
        [ItemNames.Agitator] = SceneForGetPropsAndGold.buyShuffle,
        [ItemNames.BoxAdder] = SceneForGetPropsAndGold.buyBoxAdder,
        [ItemNames.Magnet] = SceneForGetPropsAndGold.buyBoosterUFO,
        [ItemNames.Stopwatch] = SceneForGetPropsAndGold.buyBoosterExtraTime,
    };

    private bool _isClaimed;
    private bool _hasLeft;

    /// <summary>Pays from the profile and adds the prop to it; the route's guard binds it.</summary>
    public required ScriptableCommand GoldPurchaseCommand { get; set; }

    /// <summary>Where the flight to the prop's button starts.</summary>
    public required Image PropsIcon { get; set; }

    public required Button BuyButton { get; set; }

    public required Text BuyCountText { get; set; }

    public required Text GoldText { get; set; }

    /// <summary>Shown when gold is short and the store cannot be opened.</summary>
    public Toast Toast { get; set; } = null!;

    public required BasicBundleController Controller { get; set; }

    public required BundleList PropsList { get; set; }

    public required BundleList PropsListForExp10GroupBC { get; set; }

    /// <summary>The player's gold.</summary>
    public required Node GoldColum { get; set; }

    public string? TargetBundleId { get; private set; }

    protected override string LogName => "PropNotEnough";

    private string PropsName => Route.Params["Props"]!;

    private int TargetPrice => Route.Query.GetInt("Price");

    private int BuyCount => Route.Query.GetInt("Count");

    protected override void OnStart()
    {
        Controller.BundlePurchaseEvent += _ => Leave();
        Receive();
        GoldColum.SetActive(true);
    }

    /// <summary>The command outlives the dialog, so the subscription is ended with the dialog.</summary>
    private void Receive()
    {
        GoldPurchaseCommand.Subscribe(OnGoldPaid).AddTo(this);
        BuyButton.Clicked.AddListener(Buy).AddTo(this);
    }

    protected override void OnEnterQuery()
    {
        Exp16DataTool.Instance.RecordPropNotEnough(Tracker.CurrentLevel());
        GoldText.Value = $"{TargetPrice}";
        BuyCountText.Value = $"x{BuyCount}";
        Send("buy_dialog_pv");
        var bundle = PurchaseClient.FetchedSuccess ? FoundPropBundle(PropsName) : null;
        TargetBundleId = bundle?.ProductId;
        Controller.ShowOrRemove(bundle);
    }

    private Bundle? FoundPropBundle(string propsName) => LocalGroupUtils.IsExp10GroupBC()
        ? null
        : PropsList.BundleOrder.Where(entry => entry.Order == 1).Select(entry => BundleManager.Default.GetBundle(entry.BundleId))
            .FirstOrDefault(bundle => bundle is not null && bundle.Products.Any(goods => goods.Things.ItemName() == propsName));

    private void Send(string eventName) => Tracker.SendEvent(eventName, Tracker.CurrentLevelId, ("which", Tracker.ConvertProps(PropsName)));

    [Audio("Boo")]
    public void OnBuyClick() => Aspect.Run(this, () => Send("buy_dialog_buy_click"));

    private void Buy()
    {
        if (GoldPurchaseCommand.Execute())
            return;
        if (PurchaseClient.FetchedSuccess)
        {
            var bundles = LocalGroupUtils.IsExp10GroupBC() ? PropsListForExp10GroupBC : PropsList;
            GoldSpending.GoStore(Router, StoreScene, bundles, TargetBundleId);
            return;
        }

        Toast.ShowToast();
        Send("poor_toast_pv");
    }

    private void OnGoldPaid()
    {
        GoldSpending.Show(TargetPrice, _goldScenes[PropsName], Tracker.ConvertProps(PropsName));
        OnBuySuccess(BuyCount, BuyCount);
    }

    [Audio("Boo")]
    public void OnReviveClick() => Aspect.Run(this, () =>
    {
        if (!_isClaimed)
            EarnByAdAsync().Detach();
    });

    private async Task EarnByAdAsync()
    {
        Send("buy_dialog_bonus_click");
        if (await WatchAdAsync(Tracker.ReplacePropUnderLine(PropsName) + "_buy") == Advertiser.RewardResult.Complete)
            Revive();
    }

    private void Revive()
    {
        OnBuySuccess(BuyCount, BuyCount);
        new AddPropMessage(PropsName, BuyCount, IsReward: false, From: "notEnough").Publish();
        TrackerMixin.SendToolGetEvent(BuyCount, PropsName, SceneForGetPropsAndGold.ad);
    }

    /// <summary>If the prop was bought in the store or on the card, it is already granted and only has to fly to its button.</summary>
    public override void OnRouteResume()
    {
        base.OnRouteResume();
        if (Store.Player.MatchProps(PropsName).Count.Value is > 0 and var owned)
            OnBuySuccess(owned, 0);
    }

    private void OnBuySuccess(int displayCount, int count)
    {
        new PlayerUI.AddProps(PropsName, count, PropsIcon.Node.Position, PropsIcon.Rect.Size, displayCount).Publish(this);
        Leave();
    }

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        _isClaimed = true;
        if (CancelAd())
            return;
        Leave();
        Send("buy_dialog_close");
    });

    /// <summary>
    /// Goes back only once. A purchase on the card calls this twice, as the dialog resumes and from the card's event,
    /// and going back a second time would close the screen below.
    /// </summary>
    private void Leave()
    {
        if (_hasLeft)
            return;
        _hasLeft = true;
        Router.Back();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Toast.OnDestroy();
    }
}
