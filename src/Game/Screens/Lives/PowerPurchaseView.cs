using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Lives;

/// <summary>The dialog that refills the lives for gold or for an ad, and offers a bundle of unlimited ones.</summary>
public sealed class PowerPurchaseView : PanelView
{
    public const string Path = "/PowerPurchase";
    public const int Price = 100;

    private const string ReferrerKey = "referrer";
    private const string OutReferrer = "out";

    private bool _isClaimed;

    public Text PowerAmount { get; set; } = null!;

    public Text PowerCounter { get; set; } = null!;

    /// <summary>Says what the counter counts.</summary>
    public Text CounterCaption { get; set; } = null!;

    public Text TitleText { get; set; } = null!;

    /// <summary>Checked while lives are unlimited.</summary>
    public SwitchImage PowerIcon { get; set; } = null!;

    public BundleList LivesList { get; set; } = null!;

    public BundleList LivesListForExp10GroupBC { get; set; } = null!;

    public UltraBundleController BundleController { get; set; } = null!;

    public Button GoldRefill { get; set; } = null!;

    public Button AdRefill { get; set; } = null!;

    public Node AdLoading { get; set; } = null!;

    public Toast PowerToast { get; set; } = null!;

    public Toast AdToast { get; set; } = null!;

    public Toast GoldToast { get; set; } = null!;

    private static PowerManager Lives => PowerManager.Instance;

    private bool IsOutOfLives => Route.Params[ReferrerKey] == OutReferrer;

    /// <summary>The analytics name of the dialog, which depends on why it was opened.</summary>
    private string Page => IsOutOfLives ? "hp_lack_pv" : "hp_home_pv";

    private int Level => Store.Player.MainLevel.Value;

    /// <summary>
    /// The route for a player who wants to play but has no life. The action runs when the dialog leaves, refilled or not.
    /// </summary>
    public static RouteLocation OutOfLives(Action whenLeft) => new(Path, whenLeft) { Params = { [ReferrerKey] = OutReferrer } };

    protected override void OnCreate()
    {
        BundleController.BundlePurchaseEvent += _ => GoBack();
        foreach (var refill in (Button[])[GoldRefill, AdRefill])
        {
            refill.Node.SetActive(true);
            refill.Interactable = true;
        }
    }

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate()
    {
        PowerAmount.Value = Lives.PowerText;
        PowerAmount.Node.SetActive(!Lives.IsUnlimited);
        PowerIcon.Checked = Lives.IsUnlimited;
        PowerCounter.Value = Lives.IsFull ? "00:00" : Lives.TimingText;
        CounterCaption.Value = Lives.IsFull ? "Lives are full" : Lives.IsUnlimited ? "Unlimited" : "Next life in";
    }

    protected override void OnEnterQuery()
    {
        if (IsOutOfLives)
            TitleText.Value = "Out of lives";
        Tracker.SendEvent(Page, ("level_id", Level));
        BundleController.Scene = Page;
        FoundLivePack();
    }

    private void FoundLivePack() => BundleController.OfferFirstOf(LivesList);

    public override void OnRouteResume()
    {
        base.OnRouteResume();
        if (IsOutOfLives && Lives.HasPower)
            GoBack();
    }

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        if (!BundleManager.AdLoading)
            GoBack();
    });

    [Audio("Boo")]
    public void RefillForGold() => Aspect.Run(this, () =>
    {
        if (!BeginRefill("hp_gold_click"))
            return;

        if (Store.Player.Gold.Count.Value < Price)
        {
            GoStore();
            return;
        }

        ReFill(SceneForPower.gold);
        PayForRefill();
    });

    /// <summary>The lives lie in another file than the gold, and are saved first. If the disk refuses them, they cost nothing.</summary>
    private static void PayForRefill()
    {
        if (!Lives.Storage.Flush() || !PurchaseClient.ConsumeGold(Price))
            return;

        Director.Instance.Store.CommitPlayer();
        GoldSpending.SendCoinUseEvent(Price, SceneForGetPropsAndGold.lifeReplenish);
    }

    [Audio("Boo")]
    public void RefillForReward() => Aspect.Run(this, () =>
    {
        if (BeginRefill("hp_ad_click"))
            WatchAd().Detach();
    });

    /// <summary>Reports the click, and says whether there is anything to refill.</summary>
    private bool BeginRefill(string clickEvent)
    {
        if (_isClaimed || BundleManager.AdLoading)
            return false;

        Tracker.SendEvent(clickEvent, ("level_id", Level), ("scene", Page));
        var isNeeded = !Lives.IsFull && !Lives.IsUnlimited;
        if (!isNeeded)
            PowerToast.ShowToast();
        return isNeeded;
    }

    private void GoStore()
    {
        if (PurchaseClient.FetchedSuccess)
            GoldSpending.GoStore(Router, "hp_mall_pv", LocalGroupUtils.IsExp10GroupBC() ? LivesListForExp10GroupBC : LivesList);
        else
            GoldToast.ShowToast();
    }

    private async Task WatchAd()
    {
        var result = await Advertiser.Instance.RewardCheckAsync(
            "hp_recharge", loading => AdLoading.SetActive(BundleManager.AdLoading = loading));
        if (!this.Alive())
            return;

        if (result == Advertiser.RewardResult.Complete)
            ReFill(SceneForPower.ad);
        else if (result != Advertiser.RewardResult.CancelByUser)
            AdToast.ShowToast();
    }

    private void ReFill(SceneForPower sceneForPower)
    {
        Lives.MakeFull(sceneForPower);
        CancelAd();
        GoBack();
    }

    private static void CancelAd()
    {
        BundleManager.AdLoading = false;
        Advertiser.Instance.CancelRewardAd();
    }

    /// <summary>
    /// Goes back only once. Buying the bundle on the card calls this twice, as the dialog resumes and from the card's event,
    /// and going back a second time would close the screen below.
    /// </summary>
    private void GoBack()
    {
        if (_isClaimed)
            return;

        _isClaimed = true;
        DisableInteract();
        Router.Back();
    }

    /// <summary>The dialog goes at once, since its caller may already be starting the level.</summary>
    public override Task OnRouteLeaveAsync()
    {
        (Route.ObjectParameter as Action)?.Invoke();
        Sounder.Play("Boo");
        Node.SetActive(false);
        return Wait.NextFrame();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        CancelAd();
    }
}
