/*
 * On creation the page sizes its panel, subscribes to messages and fills the list; OnUpdate fills
 * it again when the next pack is due. Entering and leaving both go through SlideTo, which moves
 * the one panel and blocks input meanwhile. Input returns only after an entering slide that ran to
 * its end, and the base class's leaving step runs only after a completed leaving slide.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Markets;

/// <summary>The whole shop as a page that slides in from the right, over the home screen or a level.</summary>
public sealed class MarketPageController : BaseView, IRouteEnterWatcher
{
    public const string Path = "/MarketPage";

    private const float SlideTime = 0.24f;

    private Tween? _panelTween;

    public required BundleList BundleList { get; init; }
    public required BundleList BundleListForExp10GroupBC { get; init; }
    public required ShopListView ListView { get; init; }

    /// <summary>What slides. It hangs from the top centre of the view, and ends above the banner.</summary>
    public required Rect Panel { get; init; }

    /// <summary>Covers the end of the list behind the banner, as long as there is one.</summary>
    public required Node Foot { get; init; }

    public Vector2 TargetSize { get; init; } = CanvasMetrics.ReferenceSize;

    protected override void OnCreate()
    {
        Adapt();
        ShowFoot();
        Broker.Default.Subscribe<RemoveAdsMessage>(_ => ShowFoot()).AddTo(this);
        // Close does nothing while this flag is set, so a value left over from another screen
        // would keep the page from closing.
        BundleManager.AdLoading = false;
        Broker.Default.Subscribe<BundleTimeoutMessage>(OnBundleTimeout).AddTo(this);
        ListView.OnItemBindSuccessEvent += ShopListView.StyleLeadingPacks;
        Fill();
    }

    protected override void OnUpdate()
    {
        if (ListView.IsNextPackDue)
            Fill();
    }

    private void Fill() =>
        ListView.SetBundles(LoadBundles(LocalGroupUtils.IsExp10GroupBC() ? BundleListForExp10GroupBC : BundleList));

    private void Adapt()
    {
        // The larger ratio wins. With a target of 1000 by 2000 on a screen of 1000 by 2500 pixels,
        // the ratios are 1 and 0.8, so a banner of 100 pixels leaves a height of 2400 units.
        var unitsPerPixel = Math.Max(TargetSize.X / Screen.Width, TargetSize.Y / Screen.Height);
        Panel.SetHeight((Screen.Height - CanvasMetrics.Current.BannerPixels) * unitsPerPixel);
        Panel.AnchoredPosition = Vector2.Zero;
    }

    private void ShowFoot() => Foot.SetActive(Scenes.Active.Address != SceneKeys.Home && !AdvertiserRemover.IsRemovedAds);

    private static Bundle[] LoadBundles(BundleList list) => BundleFilters.LoadBundles(list.BundleOrder);

    private void OnBundleTimeout(BundleTimeoutMessage message)
    {
        // The message reaches every subscriber, and its index is valid only for the list that it
        // names.
        if (message.List == ListView)
            ListView.DeleteItem(message.Index);
    }

    public override Task OnRouteEnterAsync() => OnRouteEnterAsyncWithResult();

    public async Task OnRouteEnterAsyncWithResult()
    {
        // The panel starts one full width to the right, out of view, before the base class brings
        // the page in.
        Panel.AnchoredPosition = new Vector2(Panel.Size.X, 0);
        base.OnRouteEnterAsync().Detach();
        // A slide that was cut short, for instance by leaving early, must not turn input on again.
        if (await SlideTo(0))
            EnableInteract();
    }

    [Audio("Boo")]
    public void Close() => Aspect.Run(this, () =>
    {
        if (BundleManager.AdLoading)
            return;
        DisableInteract();
        Router.Back();
    });

    public override async Task OnRouteLeaveAsync()
    {
        if (!this.Alive())
            return;
        Sounder.Play("Boo");
        if (await SlideTo(Panel.Size.X))
            base.OnRouteLeaveAsync().Detach();
    }

    private async Task<bool> SlideTo(float x)
    {
        DisableInteract();
        // Without this, an unfinished entering slide and the leaving one would both move the
        // panel.
        _panelTween?.Kill();
        _panelTween = Panel.AnchoredMoveXTo(x, SlideTime).Unscaled();
        return await _panelTween.End(Token) == TweenEnd.Completed;
    }
}
